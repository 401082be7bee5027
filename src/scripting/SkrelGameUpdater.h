// Brings the scripts up to date before they start: unpacks those that came with this version of the
// program, then fetches what differs from the script server's list. The first scene adds it to the
// host of the scripts and shows its progress.
#pragma once

#include "core/FileDownloadManager.h"
#include "engine/object/Component.h"

namespace SkrelFramework {

struct MsgLoadRes {
  std::string message;
  float progress = 0;  // up to 1
  bool isDone = false;
  DESCRIBED(MsgLoadRes)
};

class SkrelGameUpdater : public Component, public ZVTools::IFileDownload {
 public:
  // Called with the same record each time. With isUpdate above 0 the script server is asked.
  using NoticeDlg = Delegate<void(MsgLoadRes& notice)>;

  void StartGameResCheck(const NoticeDlg& dlg, int isUpdate);
  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;
  void onFrame() override;

 private:
  enum class DLSk : int {
    None = 0,
    Init = 1,
    LoadFiles = 2,  // waits for the list
    Wait = 3,       // waits for the files
    Error = 4,
    Done = 5
  };
  static constexpr const char* cExName = "vvv.txt";  // marks the version that was unpacked

  void Init();
  bool IsExtractDataNewest() const;
  void CheckExtractResource();
  void InitDownloadFileList();
  void InitWebUrl(const std::string& url);
  void InitDownloadFiles(const std::string& text, const std::string& bts);
  void NotifyGameMessage();

  std::vector<std::string> downloadFiles;  // addresses, in the order asked for
  std::shared_ptr<MsgLoadRes> mData;
  DLSk mState = DLSk::None;
  NoticeDlg mNoticeDlg;
  int mIsUpdate = -1;
  DESCRIBED(SkrelGameUpdater)
};

}  // namespace SkrelFramework
