/*
 * Defines storage for a device id in three places, named locals, documents and keychain, with file
 * and text encoding helpers beside it. Each place has its own read and save pair.
 */
#include "core/LocalStorageUtility.h"

namespace ZVTools {

DESCRIBE(LocalStorageUtility) { CONSTANTS(K_UDID, K_UDID_Ostaro, KC_UDID, KC_INSTALL_ID); }

std::string LocalStorageUtility::DeviceID() { NOT_BUILT(); }

// Const, unlike DeviceID, so it can also be called on a const instance.
std::string LocalStorageUtility::InstalledDeviceID() const { NOT_BUILT(); }

void LocalStorageUtility::SaveDeviceToLocals(const std::string& /*id*/) { NOT_BUILT(); }

std::string LocalStorageUtility::ReadDeviceFromLocals() { NOT_BUILT(); }

void LocalStorageUtility::ClearDeviceID() { NOT_BUILT(); }

std::string LocalStorageUtility::ReadDeviceFromDoc() { NOT_BUILT(); }

void LocalStorageUtility::SaveDeviceToDoc(const std::string& /*id*/) { NOT_BUILT(); }

std::string LocalStorageUtility::ReadDeviceFromKeychain() { NOT_BUILT(); }

void LocalStorageUtility::SaveDeviceToKeychain(const std::string& /*id*/) { NOT_BUILT(); }

void LocalStorageUtility::SaveInstallIDToKeychain() { NOT_BUILT(); }

// The key and the kind are separate arguments, as in NativeSaveToKeychain, so a reader has to
// supply both again.
std::string LocalStorageUtility::NativeReadFromKeychain(const std::string& /*key*/,
                                                        KCEnum /*kind*/) {
  NOT_BUILT();
}

void LocalStorageUtility::NativeSaveToKeychain(const std::string& /*key*/,
                                               const std::string& /*value*/, KCEnum /*kind*/) {
  NOT_BUILT();
}

// The optional result lets a caller tell an absent file from an empty one.
std::optional<std::string> LocalStorageUtility::ReadFileFromDocuments(const std::string& /*name*/) {
  NOT_BUILT();
}

void LocalStorageUtility::SaveFileToDocuments(const std::string& /*name*/,
                                              const std::string& /*bytes*/) {
  NOT_BUILT();
}

std::string LocalStorageUtility::DocDir() const { NOT_BUILT(); }

// The mask is an argument in both directions, so whoever decodes has to supply it again.
std::string LocalStorageUtility::EncryptoToBytes(int /*mask*/, const std::string& /*text*/) {
  NOT_BUILT();
}

std::string LocalStorageUtility::DecryptoFromBytes(int /*mask*/, const std::string& /*bytes*/) {
  NOT_BUILT();
}

std::string LocalStorageUtility::EncryptoString(int /*mask*/, const std::string& /*text*/) {
  NOT_BUILT();
}

std::string LocalStorageUtility::DecryptoString(int /*mask*/, const std::string& /*text*/) {
  NOT_BUILT();
}

// Callers can change the data behind the pointer but cannot replace the pointer; keeping the data
// alive takes a copy of it.
const std::shared_ptr<AgreeSettingData>& LocalStorageUtility::ASData() { NOT_BUILT(); }

LocalStorageUtility::KCEnum LocalStorageUtility::CCTP() const { NOT_BUILT(); }

std::string LocalStorageUtility::CCDoc() const { NOT_BUILT(); }

// Returns a mutable reference, so an assignment to the result changes the referenced string
// itself.
std::string& LocalStorageUtility::CCDeviceId() { NOT_BUILT(); }

DESCRIBE_ENUM(LocalStorageUtility::KCEnum) { MEMBERS(kNone, kUUID, kINSTALLID, kUUID_Ostaro); }

}  // namespace ZVTools
