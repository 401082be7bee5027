// Files of this device, read and written whole, and the folders in which the program keeps them. A
// missing file is no error anywhere here. A name that comes from a table, a reply or a script goes
// through inside(), which lets none leave its folder.
#pragma once

class Files {
 public:
  // Folders, without "/" at their end. The host sets them before anything is read.
  //
  // What the program keeps between runs. Unless the host names one it is a fresh folder that goes
  // with the process-wide state, so that no test meets another one's files.
  static const std::string& data();
  static void data(std::string folder);
  // What this user keeps when the data folder is lost. The data folder itself, unless the host names
  // another one.
  static const std::string& user();
  static void user(std::string folder);
  // What comes with the program and is only read: templates, pictures, sounds, data, scripts.
  static const std::string& application();
  static void application(std::string folder);
  // Part of it: the files and bundles that are unpacked into the data folder or loaded by name.
  static const std::string& packaged();
  static void packaged(std::string folder);
  // Relative names start here.
  static const std::string& working();
  static void working(std::string folder);

  // The file of that name in the folder. A name that is no plain relative one ("..", a drive, an
  // absolute path) gives one log line and the empty name, which no file has.
  static std::string inside(const std::string& folder, std::string_view name);
  static bool isPlain(std::string_view name);

  static bool exists(const std::string& file);
  static std::optional<std::string> read(const std::string& file);
  // The new content is complete on the disk before it takes the place of the old one. Missing
  // folders are made. What fails is logged and gives false.
  static bool write(const std::string& file, std::string_view bytes);
  static bool writePrivate(const std::string& file, std::string_view bytes);  // for this user only
  // The same with a second copy beside it, for what the player must not lose. The copy tells by a
  // check sum whether it is whole; it is written first, so it is never older than the file.
  static bool writeTwice(const std::string& file, std::string_view bytes);
  static std::optional<std::string> secondCopy(const std::string& file);  // none unless whole
  // The copy's content, or the file's where the copy is not whole. A damaged one of the two is
  // written again, so that the next damage meets two.
  static std::optional<std::string> readTwice(const std::string& file);
  static bool append(const std::string& file, std::string_view bytes);  // logs: for this user only
  static bool remove(const std::string& file);
  // Renames a broken file, so that it can be looked into and a new one take its place. Logs why.
  static void setAside(const std::string& file, std::string_view why);

  static bool folderExists(const std::string& folder);
  static bool makeFolder(const std::string& folder);    // with all folders above it
  static void removeFolder(const std::string& folder);  // with everything in it
  // The files in and below a folder, by relative name in the order of character codes.
  static std::vector<std::string> list(const std::string& folder);
};
