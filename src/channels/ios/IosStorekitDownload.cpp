/*
 * Sends forms through the shared download manager, with itself as the receiver, and passes replies
 * with text to the delegate. The transaction identifier travels with the request and comes back
 * beside the reply.
 */
#include "channels/ios/IosStorekitDownload.h"

#include "net/requests/ZVSnsEvent.h"

namespace QuvSP {

DESCRIBE(IosStorekitDownload, ZVTools::IFileDownload) {}

void IosStorekitDownload::AddFile(const std::string& url, const std::shared_ptr<Form>& form,
                                  const std::string& transactionIdentifier) {
  // One counter serves all requests, so adding a file also clears the count of those still under
  // way.
  mRetryTimes = 0;
  ZVTools::FileDownloadManager::Instance()->AddFile(url, form, this, transactionIdentifier);
}

void IosStorekitDownload::OnFileDownloadFinished(const std::string& /*fName*/,
                                                 const std::optional<std::string>& text,
                                                 const std::optional<std::string>& /*bts*/,
                                                 const Value& args) {
  if (!text || text->empty()) {
    ++mRetryTimes;
  } else {
    // Two empty replies followed by a filled one give the trigger 1, 2 and then 0.
    mRetryTimes = 0;
    mDlg(*text, args.text());
  }
  (*ZVSnsEvent::sOnRetryTrigger)(mRetryTimes);
}

}  // namespace QuvSP
