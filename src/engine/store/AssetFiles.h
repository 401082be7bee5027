// The named files of one place of assets: a folder, or an archive in memory that was packed from
// one. Names are relative paths and are found in any case.
//
// An archive is the line "corvu3d 1 <crc>", one line "<packed size> <size> <name>" for each file,
// an empty line, and then the files one after the other, each compressed. The CRC-32 is that of
// everything behind the first line.
#pragma once

class AssetFiles {
 public:
  virtual ~AssetFiles() = default;
  virtual std::vector<std::string> names() const = 0;           // in their own order
  virtual std::string find(const std::string& name) const = 0;  // as it is spelled; or empty
  virtual std::string read(const std::string& name) const = 0;  // throws when that is impossible

  static std::unique_ptr<AssetFiles> folder(std::string path);
  // None, and a log line that names the origin, when the archive is broken.
  static std::unique_ptr<AssetFiles> archive(std::string bytes, const std::string& origin);
  static std::string pack(const AssetFiles& files);  // into an archive
};
