/*
 * Asks the backend which videos the player may watch, keeps the last answer and passes it on
 * through evtDataChanged. Open starts to listen before it sends the question, so the answer finds
 * it ready. The report of a finished video returns through the same OnSnsReceived, where its
 * answer replaces the offers and tells the player of the reward.
 */
#include "channels/adverts/TessaroDataManager.h"

#include "channels/adverts/TessaroVideoSdk.h"
#include "engine/object/Node.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "net/requests/ZVSnsProxy.h"

namespace Tessaro {

DESCRIBE(GetTessaroSetting, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<TessaroData> GetTessaroSetting::Data() { return recordOf<TessaroData>(RecvData()); }

DESCRIBE(FinishedTessaroVideo, ZVSnsEvent) { CONSTANTS(api_name); }

FinishedTessaroVideo::FinishedTessaroVideo(const std::string& ad_type) {
  addJsonData("type", ad_type);
}

std::shared_ptr<TessaroRecievedData> FinishedTessaroVideo::Data() {
  return recordOf<TessaroRecievedData>(RecvData());
}

DESCRIBE(TessaroDataManager, Component) {}

TessaroDataManager* TessaroDataManager::Instance() {
  // The component sits on the node of TessaroVideoSdk, so this call may create that one too.
  if (!*live<TessaroDataManager>)
    *live<TessaroDataManager> = TessaroVideoSdk::Instance()->add<TessaroDataManager>();
  return *live<TessaroDataManager>;
}

bool TessaroDataManager::IsCreated() { return live<TessaroDataManager>->get() != nullptr; }

void TessaroDataManager::Open() {
  ZVSnsProxy::Instance()->addListener({this, &TessaroDataManager::OnSnsReceived});
  SendTessaroSetting();
}

void TessaroDataManager::Close() {
  // At shutdown the proxy may be gone already, and Instance must not be asked for it then.
  if (!ZVSnsProxy::IsCreated()) return;
  ZVSnsProxy::Instance()->removeListener({this, &TessaroDataManager::OnSnsReceived});
}

void TessaroDataManager::SendTessaroSetting() {
  askForListeners(std::make_shared<GetTessaroSetting>());
}

void TessaroDataManager::SendFinishedTessaroVideo(const std::string& ad_type) {
  askInBackground(std::make_shared<FinishedTessaroVideo>(ad_type));
}

bool TessaroDataManager::OnSnsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  // The type of the event decides, since the advertisements ask under the same api_name.
  if (const auto settings = std::dynamic_pointer_cast<GetTessaroSetting>(evt)) {
    mLastData = settings->Data();
    if (!mLastData) return true;
    TessaroVideoSdk& sdk = *TessaroVideoSdk::Instance();
    // The backend's keys replace those of the build before Init runs and before listeners hear of
    // the offers.
    sdk.appKey = mLastData->app_key;
    sdk.appUid = mLastData->app_uid;
    if (HasAds()) sdk.Init();
    evtDataChanged(mLastData);
  } else if (const auto finished = std::dynamic_pointer_cast<FinishedTessaroVideo>(evt)) {
    RefreshTessaroData(finished->Data());
  }
  return true;
}

bool TessaroDataManager::HasAds() const { return mLastData && mLastData->HasAds(); }

void TessaroDataManager::RefreshTessaroData(const std::shared_ptr<TessaroRecievedData>& data) {
  if (!data || !data->module || !mLastData) return;
  mLastData->module = data->module;
  // Listeners get the new offers first; then the player is told of the reward.
  evtDataChanged(mLastData);
  data->Give();
}

}  // namespace Tessaro
