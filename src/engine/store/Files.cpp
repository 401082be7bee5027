/*
 * Resolves the program's folders and does all file work on paths that are absolute or relative to
 * the working folder. The folders share one record, in which an empty text means not yet set.
 * Every whole-file write goes through replace(), which swaps a finished file into place.
 * writeTwice() and readTwice() add a second copy with a check sum on top of that. Failures are
 * mostly logged and returned, not thrown.
 */
#include "engine/store/Files.h"

#include <fcntl.h>
#include <unistd.h>

#include <filesystem>

#include "engine/store/Codecs.h"

namespace fs = std::filesystem;

namespace {

struct Folders {
  std::string data, user, application, packaged, working;
  std::string temporary;  // stands in for a data folder that nobody named

  ~Folders() {
    std::error_code ignored;
    // Only a folder made here is removed, never one that was set from outside. The error code
    // keeps the destructor from throwing.
    if (!temporary.empty()) fs::remove_all(temporary, ignored);
  }
};
Static<Folders> folders_;

std::string withoutSlash(std::string folder) {
  while (folder.size() > 1 && folder.ends_with('/')) folder.pop_back();
  return folder;
}

std::string makeTemporaryFolder() {
  std::string folder = (fs::temp_directory_path() / "data-XXXXXX").string();
  // mkdtemp replaces the six X in place, so the text holds the real name afterwards.
  if (!mkdtemp(folder.data())) {
    throw std::runtime_error(fmt::format("cannot make the folder {}: {}", folder, strerror(errno)));
  }
  return folder;
}

std::string absolute(const std::string& file) {
  // An empty name stays empty; otherwise it would turn into the working folder.
  return file.empty() || file.starts_with('/') ? file : Files::working() + "/" + file;
}

// Always false, so that callers can return it directly. It reads errno and must follow the failed
// call at once.
bool failed(std::string_view doing, const std::string& file) {
  Log::error("cannot {} {}: {}", doing, file, strerror(errno));
  return false;
}

class OpenFile {
 public:
  // O_CLOEXEC keeps programs started from here from inheriting the file.
  OpenFile(const std::string& file, int flags, int rights = 0666)
      : file_(open(file.c_str(), flags | O_CLOEXEC, rights)) {}
  ~OpenFile() {
    if (file_ >= 0) ::close(file_);
  }
  explicit operator bool() const { return file_ >= 0; }

  bool read(std::string& bytes) {
    char part[1 << 16];
    for (;;) {
      // A read may bring less than asked for; only 0 is the end. One that a signal interrupted is
      // tried again.
      const ssize_t count = ::read(file_, part, sizeof(part));
      if (count == 0) return true;
      if (count > 0) bytes.append(part, static_cast<std::size_t>(count));
      if (count < 0 && errno != EINTR) return false;
    }
  }
  bool write(std::string_view bytes) {
    while (!bytes.empty()) {
      // A write may take only a part: if 60 of 100 bytes went out, the next turn offers the other
      // 40.
      const ssize_t count = ::write(file_, bytes.data(), bytes.size());
      if (count > 0) bytes.remove_prefix(static_cast<std::size_t>(count));
      if (count < 0 && errno != EINTR) return false;
    }
    return true;
  }
  bool sync() { return fsync(file_) == 0; }
  // Forgets the number first, so that the destructor does not close it again when it may already
  // belong to another file.
  bool close() { return ::close(std::exchange(file_, -1)) == 0; }

 private:
  int file_;
};

Static<std::set<std::string>> unwritable_;  // the log tells of each once, until it can be written

// Writes beside the target, then renames over it, which is atomic within one folder. Readers see
// the old file or the new one, never a half.
bool replace(const std::string& name, std::string_view bytes, int rights) {
  const std::string file = absolute(name);
  const std::string folder = file.substr(0, file.rfind('/') + 1);
  if (file.empty() || !Files::makeFolder(folder)) return false;
  // A file cannot be renamed over a folder, so the folder has to make way.
  if (Files::folderExists(file)) Files::setAside(file, "a folder stands where a file belongs");
  const std::string unfinished = file + ".new";
  unlink(unfinished.c_str());  // what a crash left behind may have other rights
  OpenFile out(unfinished, O_WRONLY | O_CREAT | O_EXCL, rights);
  // The sync must come before the rename: after a power cut the name could otherwise stand for a
  // file whose bytes never arrived.
  if (!out || !out.write(bytes) || !out.sync() || !out.close() ||
      rename(unfinished.c_str(), file.c_str()) != 0) {
    if (!unwritable_->contains(file)) failed("write", file);
    unwritable_->insert(file);
    unlink(unfinished.c_str());
    return false;
  }
  unwritable_->erase(file);
  // Makes the rename itself last through a power cut. The file is already in place, so a failure
  // here does not count.
  if (OpenFile names(folder, O_RDONLY | O_DIRECTORY); names) names.sync();
  return true;
}

}  // namespace

const std::string& Files::data() {
  if (folders_->data.empty()) folders_->data = folders_->temporary = makeTemporaryFolder();
  return folders_->data;
}
void Files::data(std::string folder) { folders_->data = withoutSlash(absolute(folder)); }

// The fallback is not stored, so it follows a later change of data().
const std::string& Files::user() { return folders_->user.empty() ? data() : folders_->user; }
void Files::user(std::string folder) { folders_->user = withoutSlash(absolute(folder)); }

const std::string& Files::application() {
  // Stored on first use: a later change of working() no longer moves it.
  if (folders_->application.empty()) folders_->application = working() + "/assets";
  return folders_->application;
}
void Files::application(std::string folder) {
  folders_->application = withoutSlash(absolute(folder));
}

const std::string& Files::packaged() {
  if (folders_->packaged.empty()) folders_->packaged = application() + "/packaged";
  return folders_->packaged;
}
void Files::packaged(std::string folder) { folders_->packaged = withoutSlash(absolute(folder)); }

const std::string& Files::working() {
  if (folders_->working.empty()) folders_->working = fs::current_path().string();
  return folders_->working;
}
void Files::working(std::string folder) {
  // absolute() would ask working() for its base, so the process's current folder is used instead.
  folders_->working = withoutSlash(fs::absolute(folder).string());
}

std::string Files::inside(const std::string& folder, std::string_view name) {
  if (isPlain(name)) return folder + "/" + std::string(name);
  Log::error("{:?} is refused: it is no name of a file inside {}", name, folder);
  return {};
}

bool Files::isPlain(std::string_view name) {
  const bool drive = name.size() > 1 && name[1] == ':';
  // A zero byte would end the path early in the system calls.
  if (name.empty() || drive || name.find('\0') != name.npos) return false;
  // An empty first step means a leading slash. Whole steps are compared, so "a/../b" is refused
  // and "a/..b" is not.
  const std::vector<std::string> steps = text::split(text::replace(name, "\\", "/"), '/');
  return !steps.front().empty() && std::ranges::find(steps, "..") == steps.end();
}

bool Files::exists(const std::string& file) {
  std::error_code missing;
  return fs::is_regular_file(absolute(file), missing);
}

std::optional<std::string> Files::read(const std::string& file) {
  // A missing file is an ordinary answer and is not logged, unlike one that cannot be read.
  if (!exists(file)) return std::nullopt;
  std::string bytes;
  OpenFile in(absolute(file), O_RDONLY);
  if (in && in.read(bytes)) return bytes;
  failed("read", file);
  return std::nullopt;
}

bool Files::write(const std::string& file, std::string_view bytes) {
  return replace(file, bytes, 0666);
}

bool Files::writePrivate(const std::string& file, std::string_view bytes) {
  return replace(file, bytes, 0600);
}

static std::string copyOf(const std::string& file) { return file + ".copy"; }

bool Files::writeTwice(const std::string& file, std::string_view bytes) {
  // The copy goes first, so a crash at any point leaves at least one of the two whole. It starts
  // with the 32 digits of its MD5.
  const bool copied = writePrivate(copyOf(file), codec::md5Text(bytes) + std::string(bytes));
  const bool written = writePrivate(file, bytes);
  if (written && !copied) remove(copyOf(file));  // an older one would be believed
  return written && copied;
}

std::optional<std::string> Files::readTwice(const std::string& file) {
  // A crash between the two writes leaves a new copy beside an old file, so a valid copy wins. If
  // they differ or one is missing, both are written again.
  const std::optional<std::string> copy = secondCopy(file), own = read(file);
  const std::optional<std::string>& whole = copy ? copy : own;
  if (whole && copy != own) writeTwice(file, *whole);
  return whole;
}

std::optional<std::string> Files::secondCopy(const std::string& file) {
  constexpr std::size_t sumLength = 32;
  const std::optional<std::string> copy = read(copyOf(file));
  if (!copy) return std::nullopt;
  // The min keeps substr() from throwing when the copy is shorter than its sum.
  const std::string bytes = copy->substr(std::min(sumLength, copy->size()));
  if (codec::md5Text(bytes) == copy->substr(0, sumLength)) return bytes;
  setAside(copyOf(file), "its check sum is wrong");
  return std::nullopt;
}

bool Files::append(const std::string& file, std::string_view bytes) {
  // The rights count only when the file is created here. Its folder must already exist.
  OpenFile out(absolute(file), O_WRONLY | O_CREAT | O_APPEND, 0600);
  return (out && out.write(bytes)) || failed("write", file);
}

bool Files::remove(const std::string& file) {
  return exists(file) && (unlink(absolute(file).c_str()) == 0 || failed("remove", file));
}

void Files::setAside(const std::string& file, std::string_view why) {
  std::string aside = absolute(file) + ".broken";
  // Takes the first free name, .broken, .broken2, .broken3, so that nothing set aside earlier is
  // overwritten.
  for (int i = 2; fs::exists(aside); ++i) aside = fmt::format("{}.broken{}", absolute(file), i);
  if (rename(absolute(file).c_str(), aside.c_str()) != 0) {
    failed("set aside", file);
  } else {
    Log::error("{} is broken and was set aside as {}: {}", file, aside, why);
  }
}

bool Files::folderExists(const std::string& folder) {
  std::error_code missing;
  return fs::is_directory(absolute(folder), missing);
}

bool Files::makeFolder(const std::string& folder) {
  std::error_code error;
  fs::create_directories(absolute(folder), error);
  if (error) Log::error("cannot make the folder {}: {}", folder, error.message());
  return !error;
}

void Files::removeFolder(const std::string& folder) {
  std::error_code error;
  if (!folder.empty()) fs::remove_all(absolute(folder), error);
  if (error) Log::error("cannot remove the folder {}: {}", folder, error.message());
}

std::vector<std::string> Files::list(const std::string& folder) {
  std::vector<std::string> names;
  std::error_code error, missing;
  const std::string root = withoutSlash(absolute(folder));
  // An error ends the walk, and what was found so far is returned; a missing folder gives an empty
  // list.
  for (fs::recursive_directory_iterator at(root, error), end; !error && at != end;
       at.increment(error)) {
    if (at->is_regular_file(missing)) names.push_back(at->path().string().substr(root.size() + 1));
  }
  // The system lists files in no fixed order; sorting makes it the same everywhere.
  std::ranges::sort(names);
  return names;
}
