// How often the player has helped with each request; kept on this device.
#pragma once

struct HelpCountRef {
  std::string mid;  // of the message
  int cnt = 0;
  DESCRIBED(HelpCountRef)
};

struct LocalHelpRef {
  std::vector<std::shared_ptr<HelpCountRef>> msgs;

  std::shared_ptr<HelpCountRef> GetRef(const std::string& id) const;
  void AddId(const std::string& id);
  void RemoveId(const std::string& id);
  DESCRIBED(LocalHelpRef)
};
