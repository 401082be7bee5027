// Posts forms about purchases on iOS to the game's services. The player sees how often it was
// tried.
#pragma once

#include "core/files/FileDownloadManager.h"

namespace QuvSP {

class IosStorekitDownload : public Gof::Singleton<IosStorekitDownload>,
                            public ZVTools::IFileDownload {
 public:
  using ReplyDlg =
      Delegate<void(const std::string& text, const std::string& transactionIdentifier)>;

  void Init(const ReplyDlg& callback) { mDlg = callback; }
  void AddFile(const std::string& url, const std::shared_ptr<Form>& form,
               const std::string& transactionIdentifier);
  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;

 private:
  int mRetryTimes = 0;  // empty replies in a row
  ReplyDlg mDlg;
  DESCRIBED(IosStorekitDownload)
};

}  // namespace QuvSP
