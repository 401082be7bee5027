// Brings the scripts up to date before they start: unpacks those that came with this version of the
// program, then fetches what differs from the script server's list. New files take the place of the
// old ones only when all of them are there and signed. The first scene adds it to the host of the
// scripts and shows its progress.
#pragma once

#include "core/files/FileDownloadManager.h"
#include "engine/object/Component.h"

class Routine;

namespace SkrelFramework {

class SignedScripts;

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
  static constexpr const char* cListName = "files.txt";

  void Init();
  bool IsExtractDataNewest() const;
  void CheckExtractResource();
  Routine Extract();
  bool ExtractFile(const std::string& name);  // false when it is missing
  void InitDownloadFileList();
  void InitWebUrl(const std::string& url);
  void InitDownloadFiles(const std::string& list);
  void TakeFile(const std::string& url);
  void ReplaceFiles();
  void Fail(const std::string& url);
  void NotifyGameMessage(const std::string& message, float progress);

  std::vector<std::string> downloadFiles;     // addresses, in the order asked for
  Dictionary<std::string, std::string> mNew;  // what has arrived, by name below the folder
  std::shared_ptr<SignedScripts> mSigned;     // the server's list of what is signed
  std::shared_ptr<MsgLoadRes> mData;
  DLSk mState = DLSk::None;
  NoticeDlg mNoticeDlg;
  int mIsUpdate = -1;
  DESCRIBED(SkrelGameUpdater)
};

}  // namespace SkrelFramework
