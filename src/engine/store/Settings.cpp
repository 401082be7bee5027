#include "engine/store/Settings.h"

bool Settings::has(const std::string& /*key*/) { NOT_BUILT(); }

int Settings::integer(const std::string& /*key*/, int /*absent*/) { NOT_BUILT(); }

float Settings::number(const std::string& /*key*/, float /*absent*/) { NOT_BUILT(); }

std::string Settings::text(const std::string& /*key*/, const std::string& /*absent*/) {
  NOT_BUILT();
}

std::vector<int> Settings::integers(const std::string& /*key*/) { NOT_BUILT(); }

std::vector<std::string> Settings::texts(const std::string& /*key*/) { NOT_BUILT(); }

void Settings::set(const std::string& /*key*/, int /*value*/) { NOT_BUILT(); }

void Settings::set(const std::string& /*key*/, float /*value*/) { NOT_BUILT(); }

void Settings::set(const std::string& /*key*/, const std::string& /*value*/) { NOT_BUILT(); }

void Settings::set(const std::string& /*key*/, const std::vector<int>& /*values*/) { NOT_BUILT(); }

void Settings::set(const std::string& /*key*/, const std::vector<std::string>& /*values*/) {
  NOT_BUILT();
}

void Settings::remove(const std::string& /*key*/) { NOT_BUILT(); }

bool Settings::save() { NOT_BUILT(); }
