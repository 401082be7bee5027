/*
 * Keeps small records in the local settings: volumes and language, times, how often soldiers were
 * sent for a message, which reports were read, and the horn gifts asked for. The volumes and
 * language have one key for all accounts, while the other keys contain an id of the player, so the
 * player must be known before those are used. onWake makes the object reachable through instance,
 * and onStart loads the configuration and hands the volumes to the music manager. The lists are
 * read from the settings anew at each call, but the horn gifts are held in memory once loaded.
 */
#include "game/player/SaveDataManager.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/store/Settings.h"
#include "game/AtHand.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/player/HornGiftApplyConf.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangConfManager.h"
#include "net/commands/Scmd30010.h"
#include "net/requests/AskBackend.h"
#include "social/horns/SendHornGiftEvent.h"
#include "social/profile/FeedbackData.h"
#include "strings/L.h"

DESCRIBE(SendSoldierData) { FIELDS(messageID, sendNum); }

DESCRIBE(SaveDataManager, Component) {}

namespace {

// These are the names under which values already lie on devices; a renamed key no longer finds
// them.
constexpr const char *languageKey = "language", *soundKey = "seVolume", *musicKey = "musicVolume";
constexpr const char *sentKey = "SendData", *reportKey = "ReportData";

// By SAVETIMESTAMP, for this account; empty for an unknown one.
std::string timeKey(SaveDataManager::SAVETIMESTAMP type) {
  // The enum's value is the index here, so the order must follow SAVETIMESTAMP.
  static constexpr const char* names[] = {
      "TotalChatTimeStamp", "GuildChatTimeStamp", "WorldChatTimeStamp",  "BattleLogTimeStamp",
      "MailTimeStamp",      "NewsTimeStamp",      "RecruitChatTimeStamp"};
  // Unsigned, so that a negative type becomes a huge number and fails the range test too.
  const auto number = static_cast<std::size_t>(type);
  return number < std::size(names) ? names[number] + player().DT_ID : "";
}

}  // namespace

Ref<SaveDataManager> SaveDataManager::instance() { return *live<SaveDataManager>; }

void SaveDataManager::onWake() {
  // The first object stays the one in use; a second one only leaves a log line.
  if (*live<SaveDataManager>) {
    ZVTools::ZVGdb::L("SaveDataManager is singleton, please add the script only once!");
    return;
  }
  *live<SaveDataManager> = this;
}

void SaveDataManager::onStart() {
  LoadConfigData();
  const Ref<QuvMusicManager> music = *live<QuvMusicManager>;  // it may have come first
  if (!music) return;
  music->SetSEValume(mConfigData->seVolume);
  music->SetMusicValume(mConfigData->musicVolume);
}

void SaveDataManager::LoadConfigData() {
  // The language comes from LangConfManager, not from the saved key, and both text systems must be
  // given the same one.
  const ConfigData::Language language = Conf::LangConfManager::CurrentLanguage();
  Conf::LangConfManager::SetLanguage(language, false);
  QUVLocalization::L::SetLanguage(ConfigData::LanguageName[language], false);
  mConfigData->language = language;
  // Without a saved value the volumes start at the maximum.
  mConfigData->seVolume = Settings::number(soundKey, SOUND_VALUME_MAX);
  mConfigData->musicVolume = Settings::number(musicKey, SOUND_VALUME_MAX);
}

void SaveDataManager::SaveConfigData() {
  Settings::set(languageKey, static_cast<int>(mConfigData->language));
  Settings::set(soundKey, mConfigData->seVolume);
  Settings::set(musicKey, mConfigData->musicVolume);
}

void SaveDataManager::SaveTutorialData(int step) { player().SetTutorial(step); }

void SaveDataManager::SaveTimeStamp(SAVETIMESTAMP type, int time) {
  // An unknown type has an empty key and is not written.
  if (const std::string key = timeKey(type); !key.empty()) Settings::set(key, time);
}

int SaveDataManager::LoadTimeStamp(SAVETIMESTAMP type) { return Settings::integer(timeKey(type)); }

// The first call for a message stores a count of 1, and each later one adds 1. The whole list is
// read and written back every time.
void SaveDataManager::SaveSendSoldierDataTemp(const std::string& msgID) {
  auto list = LoadSendSoldierDataTemp();
  const auto known = std::find_if(list.begin(), list.end(),
                                  [&](const auto& sent) { return sent.messageID == msgID; });
  if (known == list.end()) {
    list.push_back({msgID, 1});
  } else {
    ++known->sendNum;
  }
  SaveSendData2File(list);
}

std::vector<SendSoldierData> SaveDataManager::LoadSendSoldierDataTemp() {
  std::vector<SendSoldierData> list;
  for (const std::string& entry : Settings::texts(sentKey + player().DT_ID)) {
    // An entry is the id, a semicolon and the count. The search runs from the end, so an id may
    // contain semicolons itself: "a;b;3" gives "a;b" and 3. Entries without a separator or a
    // readable number are left out.
    const auto end = entry.rfind(';');
    SendSoldierData sent;
    if (end == entry.npos || !text::parse(entry.substr(end + 1), sent.sendNum)) continue;
    sent.messageID = entry.substr(0, end);
    list.push_back(sent);
  }
  return list;
}

void SaveDataManager::SaveSendData2File(const std::vector<SendSoldierData>& list) {
  if (list.empty()) return;
  std::vector<std::string> entries;
  for (const auto& [id, count] : list) entries.push_back(id + ";" + std::to_string(count));
  Settings::set(sentKey + player().DT_ID, entries);
}

int SaveDataManager::GetSendSoldierNumber(const std::string& msgID) {
  for (const SendSoldierData& sent : LoadSendSoldierDataTemp()) {
    if (sent.messageID == msgID) return sent.sendNum;
  }
  // Nothing recorded means nothing sent yet.
  return 0;
}

void SaveDataManager::ClearOlderLocalSoldierData(const Messages& msgs) {
  auto list = LoadSendSoldierDataTemp();
  if (std::erase_if(list,
                    [&](const auto& sent) { return !IsMessageExist(msgs, sent.messageID); })) {
    SaveSendData2File(list);
  }
}

bool SaveDataManager::IsMessageExist(const Messages& msgs, const std::string& mid) {
  // Each message is dereferenced, so the list must hold no null pointers.
  return std::any_of(msgs.begin(), msgs.end(), [&](const auto& msg) { return msg->id == mid; });
}

int SaveDataManager::SaveReadReportData() {
  std::vector<std::string> read;
  for (const auto& report : PlayerManager::instance()->feedbackDataList) {
    // Only reports that are both dealt with and read are noted, and their number is returned.
    if (report->isDealed && report->isRead) read.push_back(report->id);
  }
  if (!read.empty()) Settings::set(reportKey + player().DT_ID, read);
  return static_cast<int>(read.size());
}

// Call it once feedbackDataList is filled, since it marks the reports found there. It only sets
// isRead and never clears it, so a report missing from the saved ids keeps its state.
void SaveDataManager::LoadReadReportData() {
  const auto read = Settings::texts(reportKey + player().DT_ID);
  for (const auto& report : PlayerManager::instance()->feedbackDataList) {
    if (report->isDealed && std::find(read.begin(), read.end(), report->id) != read.end()) {
      report->isRead = true;
    }
  }
}

// Never returns null: without a saved record an empty one is made. Later calls share that object,
// so ids added to it are what SaveHornGiftConfToFile writes.
std::shared_ptr<SaveDataManager::HornGiftApplyConf> SaveDataManager::HornGiftConf() {
  if (!mHornCfg) mHornCfg = LoadHornGiftConfFrameFile();
  if (!mHornCfg) mHornCfg = std::make_shared<HornGiftApplyConf>();
  return mHornCfg;
}

std::shared_ptr<SaveDataManager::HornGiftApplyConf> SaveDataManager::LoadHornGiftConfFrameFile() {
  const std::string saved = Settings::text(SaveHornGiftName());
  // Nothing saved yet gives null, which HornGiftConf replaces by an empty record.
  if (saved.empty()) return nullptr;
  return VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<HornGiftApplyConf>(
      VqJson::RuntimeJSON::jsonDecode(saved));
}

void SaveDataManager::ApplyHornGiftRequest(const std::string& msgId) {
  const auto request = std::make_shared<QuvData::ApplyHornGiftRequestEvent>();
  request->SetData(msgId);
  // The id is noted only in the answer's handler, not when the request goes out. It is captured by
  // value because the caller's string may be gone by then.
  askBackend(this, request, [this, msgId](const auto& agreed) {
    HornGiftConf()->AddMessageId(msgId);
    SaveHornGiftConfToFile();
    agreed->Data()->ShowMessage();
  });
}

void SaveDataManager::SaveHornGiftConfToFile() {
  // Until HornGiftConf has been called there is no record in memory, and what is saved stays
  // untouched.
  if (!mHornCfg) return;
  const JsonValue record = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(mHornCfg);
  Settings::set(SaveHornGiftName(), VqJson::RuntimeJSON::jsonEncode(record));
  Settings::save();
}

// This key starts with the GUID, while the other records of an account end with DT_ID.
std::string SaveDataManager::SaveHornGiftName() const { return player().GUID + cKeyHornGiftKey; }

void SaveDataManager::ClearOlderHornGiftConf(const Messages& msgs) {
  const auto& ids = HornGiftConf()->message_ids;
  // The list of ids may be null. The record is written only if an id was dropped, and it is
  // written whole, even when no ids remain.
  if (ids && std::erase_if(*ids, [&](const auto& id) { return !IsMessageExist(msgs, id); })) {
    SaveHornGiftConfToFile();
  }
}
