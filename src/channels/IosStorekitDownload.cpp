/*
 * Describes a download listener for StoreKit transactions. AddFile takes the address, the form and
 * the transaction id; OnFileDownloadFinished receives the outcome.
 */
#include "channels/IosStorekitDownload.h"

namespace QuvSP {

DESCRIBE(IosStorekitDownload, ZVTools::IFileDownload) {}

void IosStorekitDownload::AddFile(const std::string& /*url*/, const std::shared_ptr<Form>& /*form*/,
                                  const std::string& /*transactionIdentifier*/) {
  NOT_BUILT();
}

// Text and bytes come as separate optionals, so check that a value is present before reading it.
void IosStorekitDownload::OnFileDownloadFinished(const std::string& /*fName*/,
                                                 const std::optional<std::string>& /*text*/,
                                                 const std::optional<std::string>& /*bts*/,
                                                 const Value& /*args*/) {
  NOT_BUILT();
}

}  // namespace QuvSP
