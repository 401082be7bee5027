/*
 * Keeps the device's identity in several places and reconciles them at login. ReadDeviceFromLocals
 * weighs the file's second copy, the file itself and the settings against each other, falls back
 * to the hardware's id and writes the result back wherever it differs. Two flags record a lost
 * identity or one that could not be stored, until the login scene takes them. The key of the
 * settings, the file's name, the kind of key store entry and the cached id all depend on the
 * running site, so they must switch together.
 */
#include "boot/login/LocalStorageUtility.h"

#include "boot/start/ServerConfig.h"
#include "core/files/AgreeSettingData.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/DeviceInfo.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/store/Settings.h"
#include "game/QELUtility.h"

namespace ZVTools {

DESCRIBE(LocalStorageUtility) { CONSTANTS(K_UDID, K_UDID_Ostaro, KC_UDID, KC_INSTALL_ID); }

DESCRIBE_ENUM(LocalStorageUtility::KCEnum) { MEMBERS(kNone, kUUID, kINSTALLID, kUUID_Ostaro); }

namespace {

constexpr std::size_t maskSize = 4;  // a whole number, its lowest byte first

// Ids are plain words; other bytes are what a damaged file has left of one.
bool canBeId(const std::string& id) {
  // An empty id passes, which lets a cleared file count as readable. Bytes above 127 fail whether
  // char is signed or not.
  return std::ranges::all_of(id, [](char letter) { return letter > ' ' && letter <= '~'; });
}

bool isOstaro() { return ServerConfig::SiteID() == PlatformConfig::SITE_ID::IOS_Ostaro; }

}  // namespace

std::string LocalStorageUtility::DeviceID() {
  std::string& id = CCDeviceId();
  if (id.empty()) id = InstalledDeviceID();
  return id;
}

std::string LocalStorageUtility::InstalledDeviceID() const { return DeviceInfo::get().hardwareId; }

void LocalStorageUtility::SaveDeviceToLocals(const std::string& id) {
  SaveDeviceToKeychain(id);
  // The file is written before the settings, and a failure there does not stop the settings from
  // being saved.
  SaveDeviceToDoc(id);
  Settings::set(CCDoc(), id);
  Settings::save();
}

std::string LocalStorageUtility::ReadDeviceFromLocals() {
  std::string id = ReadDeviceFromKeychain();
  if (!id.empty()) {
    SaveDeviceToDoc(id);
    return id;
  }
  // The file's copy proves itself. When that is damaged, so may be the file, without a sign: then
  // the settings count.
  const bool hasCopy = Files::exists(DeviceFile() + ".copy");
  // A copy that holds an empty id still counts as present, so after ClearDeviceID it outweighs an
  // old id left in the settings.
  const std::optional<std::string> copy = IdIn(Files::secondCopy(DeviceFile()));
  const std::optional<std::string> file = IdIn(Files::read(DeviceFile()));
  const std::string remembered = Settings::text(CCDoc());
  const bool isDoubtful = hasCopy && !copy && !remembered.empty();
  // The order of trust is the copy, then the settings if the copy is damaged, then the file, and
  // last the settings again when the file gives nothing.
  id = copy ? *copy : isDoubtful ? remembered : file.value_or(remembered);
  const bool isConfirmed = copy || !remembered.empty();
  // An id found in the file alone is used but not taken as confirmed. On a first start neither
  // file nor folder exists, so nothing is reported as lost.
  if (!isConfirmed && (Files::exists(DeviceFile()) || Files::folderExists(DeviceFile())))
    mIsDeviceLost = true;
  if (id.empty()) id = InstalledDeviceID();
  // An absent copy or file compares unequal to any id, so this also restores a place that is
  // missing.
  if (copy != id || file != id || remembered != id) SaveDeviceToLocals(id);
  const bool isHardwares = id == InstalledDeviceID() && DeviceInfo::isIdKept();
  // Forgetting does no harm when the hardware gives the same id at the next start. Otherwise the
  // device is forgetful only if the file does not return the id and the settings cannot be saved
  // either; the save is tried only after the file has failed.
  mIsForgetful = !isHardwares && ReadDeviceFromDoc() != id && !Settings::save();
  return id;
}

void LocalStorageUtility::ClearDeviceID() {
  mDeviceId.clear();
  mDeviceId_ostaro.clear();
  // Empty ids are written instead of removing the file. The settings keep their entry, but the
  // readable empty copy takes precedence over it.
  SaveDeviceToKeychain("");
  SaveDeviceToDoc("");
}

std::string LocalStorageUtility::ReadDeviceFromDoc() {
  const std::optional<std::string> copy = IdIn(Files::secondCopy(DeviceFile()));
  return copy ? *copy : IdIn(Files::read(DeviceFile())).value_or("");
}

std::string LocalStorageUtility::DeviceFile() const {
  return Files::inside(Files::data(), CCDoc() + ".bin");
}

std::optional<std::string> LocalStorageUtility::IdIn(const std::optional<std::string>& bytes) {
  // Exactly four bytes are a valid file with an empty id; fewer cannot even hold the mask.
  if (!bytes || bytes->size() < maskSize) return std::nullopt;
  // Where char is signed, a mask of 200 comes back as -56. Its low byte is the same, and no more
  // than that is used.
  const std::string id = DecryptoFromBytes(bytes->front(), bytes->substr(maskSize));
  return canBeId(id) ? std::optional(id) : std::nullopt;
}

void LocalStorageUtility::SaveDeviceToDoc(const std::string& id) {
  const int mask = Random::between(1, 254);
  const std::string head{static_cast<char>(mask), 0, 0, 0};
  if (!Files::writeTwice(DeviceFile(), head + EncryptoToBytes(mask, id))) {
    Log::error("this device will not remember its player: {} cannot be written", DeviceFile());
  }
}

std::string LocalStorageUtility::ReadDeviceFromKeychain() {
  return NativeReadFromKeychain(KC_UDID, CCTP());
}

void LocalStorageUtility::SaveDeviceToKeychain(const std::string& id) {
  NativeSaveToKeychain(KC_UDID, id, CCTP());
}

void LocalStorageUtility::SaveInstallIDToKeychain() {
  NativeSaveToKeychain(KC_INSTALL_ID, InstalledDeviceID(), KCEnum::kINSTALLID);
}

std::optional<std::string> LocalStorageUtility::ReadFileFromDocuments(const std::string& name) {
  const std::string file = Files::inside(Files::data(), name);
  const std::optional<std::string> bytes = Files::read(file);
  // A file that does not exist is an ordinary empty result; one that exists but cannot be read is
  // logged.
  if (!bytes && Files::exists(file)) ZVGdb::L("ReadFileFromDocuments-Err:" + name);
  return bytes;
}

void LocalStorageUtility::SaveFileToDocuments(const std::string& name, const std::string& bytes) {
  if (!Files::write(Files::inside(Files::data(), name), bytes)) {
    ZVGdb::L("SaveFileToDocuments-Err:" + name);
  }
}

std::string LocalStorageUtility::DocDir() const { return Files::data() + "/"; }

std::string LocalStorageUtility::EncryptoToBytes(int mask, const std::string& text) {
  return QELUtility::EncryptoString(mask, text);
}

std::string LocalStorageUtility::DecryptoFromBytes(int mask, const std::string& bytes) {
  return QELUtility::DecryptoString(mask, bytes);
}

std::string LocalStorageUtility::EncryptoString(int mask, const std::string& text) {
  return codec::base64(EncryptoToBytes(mask, text));
}

std::string LocalStorageUtility::DecryptoString(int mask, const std::string& text) {
  return DecryptoFromBytes(mask, codec::fromBase64(text));
}

const std::shared_ptr<AgreeSettingData>& LocalStorageUtility::ASData() {
  // Created and initialised on the first request, then shared by later callers.
  if (!mSettings) {
    mSettings = AgreeSettingData::NewInst();
    mSettings->Init();
  }
  return mSettings;
}

LocalStorageUtility::KCEnum LocalStorageUtility::CCTP() const {
  return isOstaro() ? KCEnum::kUUID_Ostaro : KCEnum::kUUID;
}

std::string LocalStorageUtility::CCDoc() const { return isOstaro() ? K_UDID_Ostaro : K_UDID; }

std::string& LocalStorageUtility::CCDeviceId() { return isOstaro() ? mDeviceId_ostaro : mDeviceId; }

}  // namespace ZVTools
