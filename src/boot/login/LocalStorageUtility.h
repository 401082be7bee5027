// The identity of this device for the login. There are two: the running one, which is the
// hardware's own, and the stored one, which the server has given or bound and which is kept in the
// settings and in a small masked file.
#pragma once

#include "core/patterns/Singleton.h"

namespace ZVTools {

class AgreeSettingData;

class LocalStorageUtility : public Gof::Singleton<LocalStorageUtility> {
 public:
  // Kinds of entries in the key store of the system, which this platform does not have.
  enum class KCEnum : int { kNone = 0, kUUID = 1, kINSTALLID = 2, kUUID_Ostaro = 3 };

  std::string DeviceID();
  std::string InstalledDeviceID() const;  // always the hardware's
  std::string GamecenterID() const { return ""; }

  void SaveDeviceToLocals(const std::string& id);
  std::string ReadDeviceFromLocals();
  void ClearDeviceID();
  // Nothing is left that tells which player this device belongs to, though it had been written.
  // Whoever asks tells the player: the question is answered with yes only once.
  bool TakeIsDeviceLost() { return std::exchange(mIsDeviceLost, false); }
  // The same for a disk without room: the next start will not know the player of this one.
  bool TakeIsForgetful() { return std::exchange(mIsForgetful, false); }
  std::string ReadDeviceFromDoc();
  void SaveDeviceToDoc(const std::string& id);
  std::string ReadDeviceFromKeychain();
  void SaveDeviceToKeychain(const std::string& id);
  void SaveInstallIDToKeychain();
  std::string NativeReadFromKeychain(const std::string& /*key*/, KCEnum /*kind*/) { return ""; }
  void NativeSaveToKeychain(const std::string& /*key*/, const std::string& /*value*/,
                            KCEnum /*kind*/) {}

  std::optional<std::string> ReadFileFromDocuments(const std::string& name);
  void SaveFileToDocuments(const std::string& name, const std::string& bytes);
  std::string DocDir() const;

  // Combines each byte with the low byte of the mask; the text forms travel as Base64.
  static std::string EncryptoToBytes(int mask, const std::string& text);
  static std::string DecryptoFromBytes(int mask, const std::string& bytes);
  static std::string EncryptoString(int mask, const std::string& text);
  static std::string DecryptoString(int mask, const std::string& text);

  const std::shared_ptr<AgreeSettingData>& ASData();

 private:
  static constexpr const char* K_UDID = "UDID";
  static constexpr const char* K_UDID_Ostaro = "UDID_Ostaro";
  static constexpr const char* KC_UDID = "UDID";
  static constexpr const char* KC_INSTALL_ID = "INSTALL_ID";

  std::string DeviceFile() const;
  // Masked, as the file keeps it; none when that cannot be read.
  static std::optional<std::string> IdIn(const std::optional<std::string>& bytes);

  // One channel keeps an identity of its own.
  KCEnum CCTP() const;
  std::string CCDoc() const;
  std::string& CCDeviceId();

  std::string mDeviceId, mDeviceId_ostaro;
  bool mIsDeviceLost = false, mIsForgetful = false;
  std::shared_ptr<AgreeSettingData> mSettings;
  DESCRIBED(LocalStorageUtility)
};

}  // namespace ZVTools
