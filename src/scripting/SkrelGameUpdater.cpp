#include "scripting/SkrelGameUpdater.h"

namespace SkrelFramework {

DESCRIBE(MsgLoadRes) { FIELDS(message, progress, isDone); }

DESCRIBE(SkrelGameUpdater, Component, ZVTools::IFileDownload) {}

void SkrelGameUpdater::StartGameResCheck(const NoticeDlg& /*dlg*/, int /*isUpdate*/) {
  NOT_BUILT();
}

void SkrelGameUpdater::OnFileDownloadFinished(const std::string& /*fName*/,
                                              const std::optional<std::string>& /*text*/,
                                              const std::optional<std::string>& /*bts*/,
                                              const Value& /*args*/) {
  NOT_BUILT();
}

void SkrelGameUpdater::onFrame() { NOT_BUILT(); }

void SkrelGameUpdater::Init() { NOT_BUILT(); }

bool SkrelGameUpdater::IsExtractDataNewest() const { NOT_BUILT(); }

void SkrelGameUpdater::CheckExtractResource() { NOT_BUILT(); }

void SkrelGameUpdater::InitDownloadFileList() { NOT_BUILT(); }

void SkrelGameUpdater::InitWebUrl(const std::string& /*url*/) { NOT_BUILT(); }

void SkrelGameUpdater::InitDownloadFiles(const std::string& /*text*/, const std::string& /*bts*/) {
  NOT_BUILT();
}

void SkrelGameUpdater::NotifyGameMessage() { NOT_BUILT(); }

}  // namespace SkrelFramework
