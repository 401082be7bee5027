/*
 * Fills the requests of the mimic war and turns their replies into typed records. SetData writes
 * the arguments before a request is sent; Data reads the reply and must wait until it has arrived.
 * The requests that yield a MimicSummaryData keep the first record they read, while the battle
 * start and the battle log are read anew with each call.
 */
#include "modes/hero_war/StartMimicWarEvent.h"

#include "core/json/JsonDataReflector.h"
#include "modes/hero_war/MimicSummaryData.h"
#include "modes/hero_war/MimicWarData.h"

namespace MimicWar {

// A request that failed has no reply, but a code.
template <class T>
static std::shared_ptr<T> read(const JsonValue& reply, int code) {
  // The code is written after parsing, so it replaces whatever the reply held under that name and
  // callers can tell a failure from the record alone.
  const auto record = VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<T>(reply);
  record->code = code;
  return record;
}

static JsonList listOf(const std::vector<std::shared_ptr<MimicAvatar>>& heroes) {
  return VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(heroes);
}

DESCRIBE(MimicGetPlayerStatusEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<MimicSummaryData>& MimicGetPlayerStatusEvent::Data() {
  // Every caller shares this one record, so a change made through it is seen by the others. Called
  // before the reply is there, it would keep a record without the data.
  if (!mData) {
    mData = read<MimicSummaryData>(RecvData(), CodeErr());
    // The raw reply goes along for readers who need more than the typed fields.
    mData->recv = RecvData();
  }
  return mData;
}

DESCRIBE(MimicSearchOpponentEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void MimicSearchOpponentEvent::SetData(
    const std::vector<std::shared_ptr<MimicAvatar>>& attack_hero_list) {
  addJsonData("attack_hero_list", listOf(attack_hero_list));
}

const std::shared_ptr<MimicSummaryData>& MimicSearchOpponentEvent::Data() {
  if (!mData) mData = read<MimicSummaryData>(RecvData(), CodeErr());
  return mData;
}

DESCRIBE(MimicLockOpponentEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<MimicSummaryData>& MimicLockOpponentEvent::Data() {
  if (!mData) mData = read<MimicSummaryData>(RecvData(), CodeErr());
  return mData;
}

DESCRIBE(MimicChangeBufEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<MimicSummaryData>& MimicChangeBufEvent::Data() {
  if (!mData) mData = read<MimicSummaryData>(RecvData(), CodeErr());
  return mData;
}

DESCRIBE(MimicBuyChallengeEvent, ZVSnsEvent) { CONSTANTS(api_name); }

const std::shared_ptr<MimicSummaryData>& MimicBuyChallengeEvent::Data() {
  if (!mData) mData = read<MimicSummaryData>(RecvData(), CodeErr());
  return mData;
}

DESCRIBE(StartMimicWarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void StartMimicWarEvent::SetData(
    const std::vector<std::shared_ptr<MimicAvatar>>& attack_hero_list) {
  addJsonData("attack_hero_list", listOf(attack_hero_list));
}

std::shared_ptr<MimicReadyData> StartMimicWarEvent::Data() {
  // Each call gives a separate record, so a caller who changes it must hold on to it.
  return read<MimicReadyData>(RecvData(), CodeErr());
}

DESCRIBE(GetMimicWarLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetMimicWarLogEvent::SetData(const std::string& battle_id) {
  // Names the battle whose log is wanted.
  addJsonData("battle_id", battle_id);
}

std::shared_ptr<MimicWarData> GetMimicWarLogEvent::Data() {
  return read<MimicWarData>(RecvData(), CodeErr());
}

}  // namespace MimicWar
