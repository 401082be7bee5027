// Opens a few addresses and logs the replies.
#pragma once

class Routine;

namespace SkrelFramework {

class NetworkTest {
 public:
  static void Test();

 private:
  static Routine LaterOpenWeb(std::string url);
  DESCRIBED(NetworkTest)
};

}  // namespace SkrelFramework
