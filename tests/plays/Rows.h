// Lists of steps with a name each, as files keep them: a name, and below it its steps, indented.
#pragma once

#include "engine/store/Files.h"

struct Row {
  std::string name;
  std::vector<std::string> steps;

  static std::vector<Row> of(const std::string& file) {
    std::vector<Row> rows;
    for (const std::string& line : text::split(*Files::read("tests/plays/" + file), '\n')) {
      if (line.empty() || line[0] == '#') continue;
      line[0] == ' ' ? rows.back().steps.push_back(text::trim(line)) : rows.push_back({line, {}});
    }
    return rows;
  }
};

inline void PrintTo(const Row& row, std::ostream* out) { *out << row.name; }
