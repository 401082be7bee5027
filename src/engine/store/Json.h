// The text form of the engine's own files: templates, scenes, data, settings. It is JSON in UTF-8,
// read strictly, in which a line may end with a comment behind "//".
#pragma once

class JsonError : public std::runtime_error {
 public:
  using std::runtime_error::runtime_error;
};

namespace json {

// Whole numbers read as int, or as int64 when they need it; all others as double. Broken text
// throws JsonError with file and line: data/Prices.json:12: a comma or } is missing.
Value read(std::string_view text, std::string_view file = "text");
// The same, telling the line on which each value below the outermost one stands: as long as the
// result lives unchanged, by the address of the value in it.
using Lines = std::unordered_map<const Value*, int>;
Value read(std::string_view text, std::string_view file, Lines& lines);

std::string write(const Value& value);      // on one line
std::string writeFile(const Value& value);  // on many, for people to read and change

}  // namespace json
