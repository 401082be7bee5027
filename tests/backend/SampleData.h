// A copy of the sample game data that a test may change, also while the server runs.
#pragma once

#include <gtest/gtest.h>

#include <filesystem>

#include "engine/store/Files.h"

struct SampleData {
  // The data folder of a game ends with it, earlier than this one.
  const std::string folder = testing::TempDir() + "game";

  SampleData() {
    std::filesystem::remove_all(folder);
    std::filesystem::copy("backend/data", folder, std::filesystem::copy_options::recursive);
  }
  ~SampleData() { std::filesystem::remove_all(folder); }
  bool write(const std::string& file, const std::string& text) const {
    return Files::write(folder + "/" + file, text);
  }
  // In place of what stands in the original file.
  void change(const std::string& file, const std::string& from, const std::string& to) const {
    const std::string original = *Files::read("backend/data/" + file);
    EXPECT_NE(original.find(from), original.npos) << file << " has no " << from;
    write(file, text::replace(original, from, to));
  }
  // The original file again, or none.
  void mend(const std::string& file) const {
    const auto original = Files::read("backend/data/" + file);
    original ? write(file, *original) : Files::remove(folder + "/" + file);
  }
  // New players are in no alliance otherwise.
  void letPlayersLeadAnAlliance() const {
    change("new_player.json", R"("union": {"union_id": ""})",
           R"("union": {"union_id": "cohort", "name": "Tenth Cohort", "flag": 2, "slogan": "",
              "restriction": -1, "level": 1, "stars": 0, "role_grade": 4})");
  }
};
