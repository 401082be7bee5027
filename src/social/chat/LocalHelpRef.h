#pragma once

struct HelpCountRef {
  DESCRIBED(HelpCountRef)
};

struct LocalHelpRef {
  DESCRIBED(LocalHelpRef)
};
