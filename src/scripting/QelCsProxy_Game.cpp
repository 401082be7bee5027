#include "scripting/QelCsProxy.h"

namespace QuvLua {

std::shared_ptr<Inv::Item> QelCsProxy::NewItem(const std::shared_ptr<JsonMap>& /*hs*/) {
  NOT_BUILT();
}

std::shared_ptr<Inv::Item> QelCsProxy::AddItemToBag(const std::shared_ptr<JsonMap>& /*hs*/) {
  NOT_BUILT();
}

void QelCsProxy::AddHero(const std::string& /*json*/) { NOT_BUILT(); }

void QelCsProxy::AddHero(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void QelCsProxy::SetArmyMaterial(int /*aid*/, int /*lv*/, int /*val*/) { NOT_BUILT(); }

void QelCsProxy::BuildHut() { NOT_BUILT(); }

void QelCsProxy::UpgradeBuild(int /*bid*/, int /*lv*/) { NOT_BUILT(); }

void QelCsProxy::UpgradeAvatar(int /*avatar_id*/, int /*lv*/) { NOT_BUILT(); }

bool QelCsProxy::HasOverlapBuildings() { NOT_BUILT(); }

bool QelCsProxy::HasOverlapBuildings(const std::vector<MapRect>& /*rects*/) { NOT_BUILT(); }

Ref<Node> QelCsProxy::CreateQelObjectByOid(int /*oid*/, int /*level*/) { NOT_BUILT(); }

Ref<Node> QelCsProxy::CreateQelObjectByIid(int /*iid*/, int /*level*/) { NOT_BUILT(); }

Ref<QELObject> QelCsProxy::CreateQelObjectByJson(const std::string& /*jstr*/) { NOT_BUILT(); }

void QelCsProxy::OnActivityClick(const std::shared_ptr<ScriptTable>& /*dt*/, Node* /*go*/) {
  NOT_BUILT();
}

void QelCsProxy::OnActivityClick(const std::string& /*activity*/, Node* /*go*/) { NOT_BUILT(); }

void QelCsProxy::OpenPetChampion() { NOT_BUILT(); }

void QelCsProxy::OpenPetCrossChampion() { NOT_BUILT(); }

void QelCsProxy::StartSdkPay(const std::string& /*productId*/, const std::string& /*productName*/,
                             double /*productOrignalPrice*/, double /*productPrice*/) {
  NOT_BUILT();
}

void QelCsProxy::StartSdkPay(const std::string& /*package_id*/, const std::string& /*productId*/,
                             const std::string& /*productName*/, double /*productOrignalPrice*/,
                             double /*productPrice*/) {
  NOT_BUILT();
}

void QelCsProxy::StartSdkPayBuild(const std::string& /*award_id*/,
                                  const std::string& /*productName*/, int /*bid*/) {
  NOT_BUILT();
}

void QelCsProxy::StartSdkPayV2(const std::string& /*award_id*/, const std::string& /*productName*/,
                               const std::shared_ptr<ObjectData>& /*dt*/) {
  NOT_BUILT();
}

void QelCsProxy::StartNativePayV2(const std::string& /*award_id*/,
                                  const std::shared_ptr<ObjectData>& /*dt*/) {
  NOT_BUILT();
}

void QelCsProxy::ClearKeychain() { NOT_BUILT(); }

void QelCsProxy::OpenVipUI(Node* /*root*/) { NOT_BUILT(); }

void QelCsProxy::OpenLotteryGift() { NOT_BUILT(); }

void QelCsProxy::OpenDailyGift() { NOT_BUILT(); }

int QelCsProxy::SiteId() { NOT_BUILT(); }

std::string QelCsProxy::Version() { NOT_BUILT(); }

Ref<ServerConfig> QelCsProxy::RuningServerConfig() { NOT_BUILT(); }

std::string QelCsProxy::GetLocalizationString(const std::string& /*key*/) { NOT_BUILT(); }

std::string QelCsProxy::CryptoBytes(const Value::Bytes& /*bts*/) { NOT_BUILT(); }

Value::Bytes QelCsProxy::CryptoString(const std::string& /*str*/) { NOT_BUILT(); }

void QelCsProxy::LuaDecodeBytes(const Value::Bytes& /*bts*/, int /*size*/) { NOT_BUILT(); }

int QelCsProxy::LuaLaterCall(float /*delay*/, const std::shared_ptr<ScriptFunction>& /*func*/,
                             const Value& /*tgt*/, const Value& /*arg*/) {
  NOT_BUILT();
}

void QelCsProxy::StopCoroutine(int /*co*/) { NOT_BUILT(); }

void QelCsProxy::SayHello(const std::string& /*msg*/) { NOT_BUILT(); }

void QelCsProxy::TestHastable(const std::shared_ptr<JsonMap>& /*hs*/) { NOT_BUILT(); }

void QelCsProxy::OnChampionshipScoreReceived(
    const std::shared_ptr<Championship::ChampionshipScoreBoardData>& /*board*/) {
  NOT_BUILT();
}

void QelCsProxy::OnPetChampionshipScoreReceived(
    const std::shared_ptr<Championship::PetQualifierScoreBoardData>& /*board*/) {
  NOT_BUILT();
}

}  // namespace QuvLua
