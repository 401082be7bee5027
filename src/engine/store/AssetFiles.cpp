/*
 * Gives access by name to files in a folder or in a packed bundle, behind one interface. A Folder
 * goes to the disk for each read, while an Archive checks its bundle and splits it into views
 * once, in its constructor, so that read() has only to decompress. Both find names in any case
 * through a map with lower-case keys. pack() writes what the constructor of Archive parses, so the
 * two must change together.
 */
#include "engine/store/AssetFiles.h"

#include "engine/store/Codecs.h"
#include "engine/store/Files.h"

namespace {

constexpr std::string_view format = "corvu3d 1 ";

class Folder : public AssetFiles {
 public:
  explicit Folder(std::string path) : path_(std::move(path)) {}

  std::vector<std::string> names() const override { return Files::list(path_); }

  std::string find(const std::string& name) const override {
    if (!Files::isPlain(name)) return {};
    if (Files::exists(path_ + "/" + name)) return name;
    // The folder is listed only when the exact spelling fails, and the list is then kept: a file
    // that is added later is found by its exact spelling only. Of two names that differ in case
    // alone, the first listed wins.
    if (spelled_.empty()) {
      for (const std::string& one : names()) spelled_.try_emplace(text::lower(one), one);
    }
    const auto found = spelled_.find(text::lower(name));
    return found == spelled_.end() ? "" : found->second;
  }

  std::string read(const std::string& name) const override {
    if (std::optional<std::string> bytes = Files::read(path_ + "/" + name)) return *bytes;
    throw std::runtime_error("the file " + name + " cannot be read");
  }

 private:
  std::string path_;
  mutable std::unordered_map<std::string, std::string> spelled_;  // by lower-case name
};

class Archive : public AssetFiles {
 public:
  explicit Archive(std::string bytes) : bytes_(std::move(bytes)) {
    std::string_view rest = bytes_;
    const std::string_view first = line(rest);
    if (!first.starts_with(format)) throw CodecError("it is no bundle of this version");
    // line() has already cut the first line off, so the checksum covers the list, the empty line
    // and the contents.
    if (first.substr(format.size()) != fmt::format("{:08x}", codec::crc32(rest))) {
      throw CodecError("it is damaged");
    }
    for (std::string_view next = line(rest); !next.empty(); next = line(rest)) addFile(next);
    // The contents have nothing between them; the sizes alone tell them apart. With packed sizes 5
    // and 7, the first file gets bytes 0 to 4 and the second 5 to 11.
    for (File& file : files_) {
      if (file.packedSize > rest.size()) throw CodecError("it is shorter than its list of files");
      file.packed = rest.substr(0, file.packedSize);
      rest.remove_prefix(file.packedSize);
    }
  }

  std::vector<std::string> names() const override {
    std::vector<std::string> all;
    for (const File& file : files_) {
      if (!file.name.empty()) all.push_back(file.name);
    }
    return all;
  }

  std::string find(const std::string& name) const override {
    const auto place = places_.find(text::lower(name));
    return place == places_.end() ? "" : files_[place->second].name;
  }

  std::string read(const std::string& name) const override {
    const auto place = places_.find(text::lower(name));
    if (place == places_.end()) throw std::runtime_error("the bundle has no file " + name);
    const File& file = files_[place->second];
    return codec::decompress(file.packed, file.size);
  }

 private:
  struct File {
    std::size_t packedSize = 0, size = 0;
    std::string name;  // empty for one that is refused
    std::string_view packed;
  };

  // Cuts the next line off the front of rest. A line must end with a line break, so even a bundle
  // without files needs its empty line.
  static std::string_view line(std::string_view& rest) {
    const std::size_t end = rest.find('\n');
    if (end == rest.npos) throw CodecError("its list of files is cut off");
    const std::string_view found = rest.substr(0, end);
    rest.remove_prefix(end + 1);
    return found;
  }

  void addFile(std::string_view entry) {
    // Only the first two spaces divide, so a name may contain more: "120 300 my map.png" names "my
    // map.png". Without a space, first + 1 wraps round to 0 and second is npos as well.
    const std::size_t first = entry.find(' '), second = entry.find(' ', first + 1);
    std::int64_t packedSize = 0, size = 0;
    if (second == entry.npos || !text::parse(entry.substr(0, first), packedSize) ||
        !text::parse(entry.substr(first + 1, second - first - 1), size) || packedSize < 0 ||
        size < 0) {
      throw CodecError(fmt::format("its list of files has a broken line {:?}", entry));
    }
    const std::string name(entry.substr(second + 1));
    // The entry is made even for a name that is refused, since its packed size is needed to skip
    // its bytes; else all files behind it would be shifted.
    File& file = files_.emplace_back();
    file.packedSize = static_cast<std::size_t>(packedSize);
    file.size = static_cast<std::size_t>(size);
    if (!Files::isPlain(name) || !places_.emplace(text::lower(name), files_.size() - 1).second) {
      Log::error("the file {:?} of a bundle is left out: the name is no plain or no new one", name);
    } else {
      file.name = name;
    }
  }

  // The packed views of the files point into it, so it must stay unchanged as long as they are
  // read.
  std::string bytes_;
  std::vector<File> files_;
  std::unordered_map<std::string, std::size_t> places_;  // by lower-case name
};

}  // namespace

std::unique_ptr<AssetFiles> AssetFiles::folder(std::string path) {
  return std::make_unique<Folder>(std::move(path));
}

std::unique_ptr<AssetFiles> AssetFiles::archive(std::string bytes, const std::string& origin) {
  try {
    return std::make_unique<Archive>(std::move(bytes));
  } catch (const CodecError& error) {
    Log::error("the bundle {} cannot be opened: {}", origin, error.what());
    return nullptr;
  }
}

std::string AssetFiles::pack(const AssetFiles& files) {
  std::string list, contents;
  for (const std::string& name : files.names()) {
    const std::string bytes = files.read(name), packed = codec::compress(bytes);
    list += fmt::format("{} {} {}\n", packed.size(), bytes.size(), name);
    contents += packed;
  }
  // The additional line break makes the empty line that ends the list.
  const std::string body = list + "\n" + contents;
  return fmt::format("{}{:08x}\n", format, codec::crc32(body)) + body;
}
