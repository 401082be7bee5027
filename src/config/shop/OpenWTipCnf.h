#pragma once

struct OpenRTipCnf {
  DESCRIBED(OpenRTipCnf)
};

struct OpenWTipCnf {
  DESCRIBED(OpenWTipCnf)
};
