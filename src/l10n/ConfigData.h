// The options that the player saves: language and volumes.
#pragma once

enum ConfigData_Language : int {
  LANGUAGE_BRAZIL = 0,
  LANGUAGE_CHINA = 1,  // simplified
  LANGUAGE_ENGLISH = 2,
  LANGUAGE_FRANCE = 3,
  LANGUAGE_GERMANY = 4,
  LANGUAGE_ITALY = 5,
  LANGUAGE_KOREA = 6,
  LANGUAGE_SPAIN = 7,
  LANGUAGE_RUSSIA = 8,
  LANGUAGE_TR = 9  // traditional Chinese
};

struct ConfigData {
  using Language = ConfigData_Language;

  // Codes by language, as text tables, requests and the built-in strings use them.
  static constexpr std::array<const char*, 10> LanguageName = {"BR", "CN", "EN", "FR", "GE",
                                                               "IT", "KR", "SP", "RU", "TR"};

  Language language = LANGUAGE_BRAZIL;
  float seVolume = 0, musicVolume = 0;  // 0.8 is on, 0 is off
  DESCRIBED(ConfigData)
};

struct SystemCulture {
  static constexpr const char* ChineseTraditional = "zh-hant";
  DESCRIBED(SystemCulture)
};
