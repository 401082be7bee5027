#include "tests/assets/Sources.h"

#include <filesystem>

#include "engine/store/Files.h"

const std::vector<SourceFile>& Sources::all() {
  static const std::vector<SourceFile> files = [] {
    std::vector<SourceFile> read;
    for (const auto& entry : std::filesystem::recursive_directory_iterator("src")) {
      const std::string path = entry.path();
      if (entry.is_regular_file() && !path.starts_with("src/engine/"))
        read.push_back({path, Files::read(path).value()});
    }
    std::ranges::sort(read, {}, &SourceFile::path);
    return read;
  }();
  return files;
}

void Sources::each(
    const std::regex& pattern,
    const std::function<void(const SourceFile& file, const std::string& found)>& visit) {
  for (const SourceFile& file : all()) {
    for (std::sregex_iterator at(file.text.begin(), file.text.end(), pattern), end; at != end; ++at)
      visit(file, (*at)[1]);
  }
}
