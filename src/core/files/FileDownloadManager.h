// Plain HTTP transfers outside the requests to the backend: configuration tables, scripts, replays,
// checks of orders. They run one after the other, each with a bounded number of attempts.
#pragma once

#include "core/patterns/Singleton.h"

class Form;
class WebRequest;

namespace ZVTools {

class FileDownloadRunner;

struct IFileDownload {
  virtual ~IFileDownload() = default;
  // Each failed attempt comes without text and bytes.
  virtual void OnFileDownloadFinished(const std::string& fName,
                                      const std::optional<std::string>& text,
                                      const std::optional<std::string>& bts, const Value& args) = 0;
  DESCRIBED(IFileDownload)
};

struct IDownloadRunner {
  virtual ~IDownloadRunner() = default;
  virtual void OnUpdate() = 0;
  DESCRIBED(IDownloadRunner)
};

class FileDownloadManager : public Gof::Singleton<FileDownloadManager>, public IDownloadRunner {
 public:
  static constexpr int sDefaultRetryTimes = 5;

  // GET; or PUT of bytes; or POST of a form. `args` comes back to the listener.
  void AddFile(const std::string& fName, IFileDownload* dlg, const Value& args = {});
  void AddFile(const std::string& fName, const std::string& bts, IFileDownload* dlg,
               const Value& args = {});
  void AddFile(const std::string& fName, const std::shared_ptr<Form>& form, IFileDownload* dlg,
               const Value& args = {});
  // With 0 attempts or less it is tried until it succeeds.
  void AddFile(const std::string& fName, const std::shared_ptr<Form>& form,
               const std::optional<std::string>& bts, IFileDownload* dlg, const Value& args,
               int retryTimes);
  void DeleteFile(const std::string& fName);

  void OnUpdate() override;

 private:
  enum class DLSk : int {
    None = 0,
    Load = 1,
    WaitLoad = 2,
    Failed = 3,
    Retry = 4,
    Finished = 5,
    Done = 6
  };
  struct DlgArgs {
    std::string fName;
    Delegate<void(const std::string&, const std::optional<std::string>&,
                  const std::optional<std::string>&, const Value&)>
        dlg;
    std::shared_ptr<Form> form;
    std::optional<std::string> bts;
    Value args;
    int retryTimes = sDefaultRetryTimes;
  };

  void TakeNext();
  void Send();

  std::vector<DlgArgs> mDownloadFiles;  // the oldest first
  DlgArgs mCurrent;
  DLSk mState = DLSk::None;
  int mUsedTimes = 0;  // failed attempts at the present file
  std::shared_ptr<WebRequest> mWeb;
  Ref<FileDownloadRunner> mRunner;
  DESCRIBED(FileDownloadManager)
};

}  // namespace ZVTools
