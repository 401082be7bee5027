/*
 * Tests decoding and playback of sounds with tones built in memory. The first test follows a
 * source by frame time alone, the second feeds it data that is no sound, and the last one opens
 * the output on SDL's disk driver and measures the loudest sample written. wave() supplies the
 * clips and makeSource() a node with a source on it.
 */
#include <gtest/gtest.h>

#include <thread>

#include "engine/object/Node.h"
#include "engine/sound/SoundSource.h"
#include "engine/store/Files.h"
#include "engine/time/FrameLoop.h"
#include "tests/engine/store/Logged.h"

namespace {

// A steady tone without waves: one value in all samples, so that what is heard can be measured.
std::string wave(float seconds, std::int16_t level) {
  std::string samples;
  // Two channels need two samples per step: 0.5 seconds are 22050 steps, 44100 samples and 88200
  // bytes.
  for (int i = 0; i < num::toInt(seconds * 44100) * 2; ++i)
    samples.append(reinterpret_cast<const char*>(&level), 2);
  const auto number = [](auto value) {
    return std::string(reinterpret_cast<const char*>(&value), sizeof(value));
  };
  const auto size = static_cast<std::uint32_t>(samples.size());
  // The RIFF size counts what follows its own field: 36 bytes of header and the samples. The other
  // numbers must agree with the samples, as 2 channels of 16 bits make 4 bytes per step and 44100
  // * 4 per second.
  return "RIFF" + number(size + 36) + "WAVEfmt " + number(16u) + number(std::uint16_t{1}) +
         number(std::uint16_t{2}) + number(44100u) + number(44100u * 4) + number(std::uint16_t{4}) +
         number(std::uint16_t{16}) + "data" + number(size) + samples;
}

SoundSource* makeSource() { return Node::create("music")->add<SoundSource>(); }

}  // namespace

TEST(Sound, TakesItsTimeInSilenceToo) {
  SoundSource* const source = makeSource();
  source->play();
  EXPECT_FALSE(source->playing()) << "no clip";

  source->clip = SoundClip::decode("horn", wave(0.5f, 1000));
  ASSERT_TRUE(source->clip);
  EXPECT_NEAR(source->clip->length, 0.5f, 1e-3);
  // A sound played once runs beside the source's own clip and does not count as playing.
  source->playOnce(source->clip);
  EXPECT_FALSE(source->playing());
  source->play();
  FrameLoop::run(0.4);
  EXPECT_TRUE(source->playing());
  source->play();  // from the start
  // 0.8 seconds have passed since the first play(), more than the clip's 0.5, so it still plays
  // only because the second call began anew. Another 0.2 bring that one to 0.6 and past its end.
  FrameLoop::run(0.4);
  EXPECT_TRUE(source->playing());
  FrameLoop::run(0.2);
  EXPECT_FALSE(source->playing());

  source->loop = true;
  source->play();
  FrameLoop::run(5);
  EXPECT_TRUE(source->playing());
  // Even a looping source stops when its node is made inactive.
  source->node().active(false);
  EXPECT_FALSE(source->playing());
}

TEST(Sound, RefusesWhatIsNoSound) {
  const Logged log;
  EXPECT_FALSE(SoundClip::decode("broken.ogg", "OggS and nothing else"));
  EXPECT_EQ(log.count("broken.ogg"), 1);
  EXPECT_FALSE(SoundClip::load("missing.ogg"));
}

// The device writes into a file. It stays open for the rest of the program, so this test is last.
TEST(Sound, IsHeardAtTheVolumeOfItsSource) {
  const std::string file = Files::data() + "/heard.raw";
  Files::makeFolder(Files::data());
  // SDL reads these variables when the audio device is opened, so they must be set before open().
  setenv("SDL_AUDIODRIVER", "disk", 1);
  setenv("SDL_DISKAUDIOFILE", file.c_str(), 1);
  const Ref<SoundClip> clip = SoundClip::decode("horn", wave(0.1f, 8000));
  const Ref<SoundClip> music = SoundClip::decode("march", wave(2, 2000));  // decoded while it plays
  EXPECT_NEAR(music->length, 2, 1e-3);
  ASSERT_TRUE(SoundOutput::open());
  SoundSource* const player = makeSource();
  player->clip = music;
  player->volume(0.5f);
  player->play();
  SoundSource* const source = makeSource();
  source->volume(0.5f);
  SoundOutput::pause(true);
  source->playOnce(clip);  // is over before anybody can hear it
  SoundOutput::pause(false);
  source->playOnce(clip);
  source->playOnce(clip);
  // The expected peak is 2 * 8000 * 0.5 for the two horns plus 2000 * 0.5 for the music, which is
  // 9000. The horn started during the pause would add another 4000 if it were heard.
  int loudest = 0;
  // The device writes at its own pace, so the file is read again every 20 ms, up to 100 times,
  // until the peak has arrived.
  for (int i = 0; i < 100 && loudest < 9000; ++i) {
    std::this_thread::sleep_for(std::chrono::milliseconds(20));
    const std::string heard = Files::read(file).value_or("");
    for (std::size_t at = 0; at + 1 < heard.size(); at += 2) {
      std::int16_t sample = 0;
      std::memcpy(&sample, &heard[at], 2);
      loudest = std::max<int>(loudest, sample);
    }
  }
  EXPECT_NEAR(loudest, 9000, 10) << "two at half volume, one over the other, and the music";
}
