#pragma once

enum ConfigData_Language : int;

enum ConfigData_Language : int {
  LANGUAGE_BRAZIL = 0,
  LANGUAGE_CHINA = 1,
  LANGUAGE_ENGLISH = 2,
  LANGUAGE_FRANCE = 3,
  LANGUAGE_GERMANY = 4,
  LANGUAGE_ITALY = 5,
  LANGUAGE_KOREA = 6,
  LANGUAGE_SPAIN = 7,
  LANGUAGE_RUSSIA = 8,
  LANGUAGE_TR = 9
};

struct ConfigData {
  using Language = ConfigData_Language;
  DESCRIBED(ConfigData)
};

struct SystemCulture {
  DESCRIBED(SystemCulture)
};
