/*
 * Describes two backend events and the component that sends them, and defines how their answers
 * are read. The settings request and the report of a finished video both have their own send
 * method; answers arrive in OnSnsReceived, and RefreshTessaroData takes the record that the report
 * yields.
 */
#include "channels/TessaroDataManager.h"

namespace Tessaro {

// api_name is listed as a constant, so it belongs to the event type and not to a single request.
DESCRIBE(GetTessaroSetting, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<TessaroData> GetTessaroSetting::Data() { NOT_BUILT(); }

DESCRIBE(FinishedTessaroVideo, ZVSnsEvent) { CONSTANTS(api_name); }

FinishedTessaroVideo::FinishedTessaroVideo(const std::string& /*ad_type*/) { NOT_BUILT(); }

// The answer is a TessaroRecievedData, not the TessaroData that the settings request yields, so
// the two cannot be swapped.
std::shared_ptr<TessaroRecievedData> FinishedTessaroVideo::Data() { NOT_BUILT(); }

DESCRIBE(TessaroDataManager, Component) {}

TessaroDataManager* TessaroDataManager::Instance() { NOT_BUILT(); }

bool TessaroDataManager::IsCreated() { NOT_BUILT(); }

void TessaroDataManager::SendTessaroSetting() { NOT_BUILT(); }

void TessaroDataManager::SendFinishedTessaroVideo(const std::string& /*ad_type*/) { NOT_BUILT(); }

bool TessaroDataManager::HasAds() const { NOT_BUILT(); }

void TessaroDataManager::RefreshTessaroData(const std::shared_ptr<TessaroRecievedData>& /*data*/) {
  NOT_BUILT();
}

void TessaroDataManager::Open() { NOT_BUILT(); }

void TessaroDataManager::Close() { NOT_BUILT(); }

void TessaroDataManager::onWake() { NOT_BUILT(); }

bool TessaroDataManager::OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

}  // namespace Tessaro
