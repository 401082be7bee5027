/*
 * Keeps downloaded bundles as files whose names hold the digest of the address and the version.
 * start() first tries that file and asks the web only when it cannot be loaded. take() then checks
 * the answer, opens it and stores it, in this order, so bytes that fail a check never reach the
 * disk.
 */
#include "engine/store/BundleDownload.h"

#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"

namespace {

std::string folder() { return Files::data() + "/bundles"; }

// All versions of an address begin alike.
std::string family(const std::string& address) { return codec::md5Text(address) + "-"; }

// The digest has no dash, so the first one ends the family: keeping "ab12-3.corvu3d" removes
// "ab12-2.corvu3d".
void removeOthers(const std::string& kept) {
  const std::string name = kept.substr(kept.rfind('/') + 1);
  for (const std::string& other : Files::list(folder())) {
    if (other != name && other.starts_with(name.substr(0, name.find('-') + 1)))
      Files::remove(folder() + "/" + other);
  }
}

}  // namespace

BundleDownload::BundleDownload(const std::string& address, int version, std::uint32_t crc)
    : file_(fmt::format("{}/{}{}.corvu3d", folder(), family(address), version)),
      crc_(crc),
      web_(WebRequest::get(address)) {}

std::shared_ptr<BundleDownload> BundleDownload::start(std::string address, int version,
                                                      std::uint32_t crc) {
  const std::shared_ptr<BundleDownload> made(new BundleDownload(address, version, crc));
  made->bundle_ = Bundle::load(made->file_);
  made->done_ = static_cast<bool>(made->bundle_);
  if (!made->done_) {
    made->web_->onDone = {made, &BundleDownload::take};
    made->web_->send();
  }
  return made;
}

Wait BundleDownload::finished() {
  // The captured pointer keeps the download alive while a routine waits.
  return until([self = shared_from_this()] { return self->done(); });
}

void BundleDownload::take() {
  // Set on failure too: done() alone does not promise a bundle.
  done_ = true;
  const std::string& bytes = web_->body();
  if (web_->failed()) {
    error_ = web_->error();
  } else if (const std::uint32_t found = codec::crc32(bytes); found != crc_) {
    error_ = fmt::format("the bundle has the CRC {}, not {}", found, crc_);
  } else if (bundle_ = Bundle::fromBytes(file_.substr(file_.rfind('/') + 1), bytes); !bundle_) {
    error_ = "the bundle cannot be opened";
  } else if (Files::write(file_, bytes)) {
    // Older versions go only once the new one is stored. If writing fails, the bundle in memory
    // still serves.
    removeOthers(file_);
  }
}
