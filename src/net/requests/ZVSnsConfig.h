// The running settings of the requests to the backend. The server configuration replaces most of
// them when ZVSnsProxy starts; others read and write them by name through it.
#pragma once

#include "core/patterns/Singleton.h"

struct ZVSnsConfig : Gof::Singleton<ZVSnsConfig> {
  static constexpr int SnsModeWww = 0, SnsModeWeb = 1, SnsModeBrisko = 2;

  bool useZlib = true;    // else bodies are forms
  bool useMD5 = true;     // bodies are scrambled
  bool useHash = true;    // by the digest's bytes, else by its text
  std::string serverUrl;  // of the backend
  float sendDelta = 0.03f;
  float heartDelta = 900;  // seconds between two heartbeats
  int insertRate = 2;      // where the scramble puts its random byte
  bool useQueue = true;
  int retryTimes = 3;
  int errorTimes = 2;  // further retries after a transport error
  std::vector<float> timeouts{5, 10, 15};
  float sMinRetryInterval = 5;
  int mStopAutoUpdate = 0;  // above 0: crucial requests wait
  int queueCount = 0;       // how many wait then
  int useNewApi = SnsModeBrisko;
  DESCRIBED(ZVSnsConfig)
};
