// What this device remembers of itself and the player.
#include <gtest/gtest.h>

#include <filesystem>

#include "boot/login/LocalStorageUtility.h"
#include "boot/start/ServerConfig.h"
#include "core/files/AgreeSettingData.h"
#include "engine/device/DeviceInfo.h"
#include "engine/store/Files.h"
#include "engine/store/Settings.h"
#include "net/requests/AssetsHelper.h"
#include "tests/engine/store/Logged.h"

using namespace ZVTools;
using namespace std::string_literals;

// Checks how the device id and the player's agreement survive on the disk. The id is kept in a
// masked file, in a copy of that file and in the settings; reading tries them in that order and
// falls back to the hardware id. The tests damage or remove these places one after the other and
// look at which id comes back and which flags are raised. The agreement is bound to the MD5 of its
// text, so another text voids it.
TEST(DeviceId, IsStoredMasked) {
  DeviceInfo::get().hardwareId = "hardware";
  LocalStorageUtility& storage = *LocalStorageUtility::Instance();
  const auto stored = [] { return Files::read(Files::data() + "/UDID.bin").value_or("?"); };

  EXPECT_EQ(storage.ReadDeviceFromDoc(), "");
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "hardware");
  EXPECT_EQ(storage.ReadDeviceFromDoc(), "hardware");
  std::set<std::string> files;
  // The mask is picked anew at each save, so many saves are needed to see it vary. The file is
  // four bytes of mask, of which only the first is not zero, and then the id with each letter
  // XORed with that byte: 'a' (0x61) under mask 5 is stored as 0x64. Three letters make 7 bytes.
  for (int i = 0; i < 50; ++i) {
    storage.SaveDeviceToLocals("abc");
    const std::string bytes = stored();
    ASSERT_EQ(bytes.size(), 7u);
    EXPECT_TRUE(bytes[0] != 0 && bytes[0] != '\xFF' && bytes.substr(1, 3) == std::string(3, '\0'));
    EXPECT_EQ(bytes[4], 'a' ^ bytes[0]);
    EXPECT_EQ(storage.ReadDeviceFromLocals(), "abc");
    files.insert(bytes);
  }
  EXPECT_GT(files.size(), 10u);
  EXPECT_EQ(storage.DeviceID(), "hardware");  // whatever is stored

  storage.ClearDeviceID();
  // Clearing leaves the four bytes of the mask with no letters after them, which reads as no id.
  // The settings keep theirs.
  EXPECT_EQ(stored().size(), 4u);
  EXPECT_EQ(storage.ReadDeviceFromDoc(), "");
  EXPECT_EQ(Settings::text("UDID"), "abc");
  // One byte is less than the mask takes, and has to read as no id too.
  Files::write(Files::data() + "/UDID.bin", "\x05");
  EXPECT_EQ(storage.ReadDeviceFromDoc(), "");
}

TEST(DeviceId, OutlivesDamageToItsFile) {
  DeviceInfo::get().hardwareId = "hardware";
  LocalStorageUtility& storage = *LocalStorageUtility::Instance();
  const std::string file = Files::data() + "/UDID.bin";
  storage.SaveDeviceToLocals("bound");
  // Under mask 1 these letters read "boune", a well-formed id that differs from "bound" only at
  // its end. The suffix s is needed, as the zero bytes would otherwise end the string.
  const auto oneLetterWrong = "\x01\0\0\0cntod"s;
  for (const auto& broken :
       {""s, "\x05"s, "\x05\0\0\0"s, "\x05xxx\x01\x02"s, "something else"s, oneLetterWrong}) {
    Files::write(file, broken);
    EXPECT_EQ(storage.ReadDeviceFromLocals(), "bound");
  }
  // Without a copy, an unreadable file gives way to the settings, but a readable one wins over
  // them: under mask 1 "nuids" is "other".
  for (const auto& [alone, id] : {std::pair("\x05"s, "bound"), {"\x01\0\0\0nuids"s, "other"}}) {
    Files::write(file, alone);
    Files::remove(file + ".copy");
    EXPECT_EQ(storage.ReadDeviceFromLocals(), id)
        << "the settings know it, but the file comes first";
    EXPECT_FALSE(storage.TakeIsDeviceLost());
  }
  storage.SaveDeviceToLocals("bound");
  Files::write(file, oneLetterWrong);
  Files::write(file + ".copy", oneLetterWrong);
  const Provoked damage({"UDID.bin.copy is broken"});
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "bound") << "both are damaged";
  // Now all three places are gone, so the hardware id is all that remains. The loss is reported
  // once, and asking for it resets the flag.
  Files::write(file, "\x05");
  Files::remove(file + ".copy");
  Settings::remove("UDID");
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "hardware");
  EXPECT_TRUE(storage.TakeIsDeviceLost());
  EXPECT_FALSE(storage.TakeIsDeviceLost());
}

// The next start would find another player, so the game asks first.
TEST(DeviceId, TellsWhenTheDiskHasNoRoomForIt) {
  // A folder under the name of the .new file keeps anything from being written there, which acts
  // like a full disk. All the places that could hold the id are blocked, since one that still
  // worked would be enough to remember it.
  const auto isFull = [](bool is) {
    for (const char* const file :
         {"device.key", "UDID.bin", "UDID.bin.copy", "settings.json", "settings.json.copy"}) {
      const std::string place = Files::data() + "/" + file + ".new";
      is ? std::filesystem::create_directory(place) : std::filesystem::remove(place);
    }
  };
  LocalStorageUtility& storage = *LocalStorageUtility::Instance();
  isFull(true);
  {
    const Logged errors;
    storage.ReadDeviceFromLocals();
  }
  EXPECT_TRUE(storage.TakeIsForgetful());
  isFull(false);
  storage.ReadDeviceFromLocals();
  EXPECT_FALSE(storage.TakeIsForgetful());
}

TEST(DeviceId, IsAnotherOneOnASiteThatKeepsItsOwn) {
  DeviceInfo::get().hardwareId = "hardware";
  LocalStorageUtility& storage = *LocalStorageUtility::Instance();
  // A reference into the shared configuration, so that assigning to it changes the site for the
  // storage as well. The copy in the next line brings the old one back, for the last check and for
  // later tests.
  auto& site = AssetsHelper::Instance()->SvConfig()->platformCf.site_id;
  const auto before = site;
  storage.SaveDeviceToLocals("bound");
  site = PlatformConfig::SITE_ID::IOS_Ostaro;
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "hardware");
  site = before;
  EXPECT_EQ(storage.ReadDeviceFromLocals(), "bound");
}

TEST(Agreement, HoldsForOneTextOnly) {
  const auto fresh = AgreeSettingData::NewInst();
  fresh->Init();
  EXPECT_FALSE(fresh->NeedDownload() || fresh->IsAgree());

  Files::write(Files::data() + "/Agreement.xml", "abc");
  const auto first = AgreeSettingData::NewInst();
  first->Init();
  // The known MD5 of "abc", the text written above.
  EXPECT_EQ(first->serverMd5, "900150983cd24fb0d6963f7d28e17f72");
  first->Agree();
  Settings::set(AgreeSettingData::cFirstNoticeKey, 1);

  // A new instance has only what was stored, so this shows that the agreement outlives the object
  // that made it.
  const auto later = AgreeSettingData::NewInst();
  later->Init();
  EXPECT_TRUE(later->IsAgree());
  EXPECT_EQ(later->showFirstNotice, 1);
  later->serverMd5 = "another";
  EXPECT_TRUE(later->NeedDownload());
  EXPECT_FALSE(later->IsAgree());
  later->ClearAgree();
  EXPECT_FALSE(Settings::has(AgreeSettingData::cAgreeKey));
}
