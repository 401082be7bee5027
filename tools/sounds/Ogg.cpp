/*
 * Encodes a Sound as a two-channel Vorbis stream and writes it to a file page by page. Samples go
 * from the analysis buffer into blocks, from blocks into packets and from packets into pages, and
 * each round drains what is ready before more samples go in. The right channel must be as long as
 * the left, whose length rules the loop.
 */
#include <vorbis/vorbisenc.h>

#include <algorithm>
#include <cstdio>
#include <stdexcept>

#include "Sound.h"

void writeOgg(const std::string& file, const Sound& sound, float quality) {
  std::FILE* const out = std::fopen(file.c_str(), "wb");
  if (!out) throw std::runtime_error("cannot write " + file);
  vorbis_info info;
  vorbis_info_init(&info);
  if (vorbis_encode_init_vbr(&info, 2, static_cast<long>(rate), quality) != 0) {
    throw std::runtime_error("the encoder refuses this quality");
  }
  vorbis_comment comment;
  vorbis_comment_init(&comment);
  vorbis_dsp_state state;
  vorbis_analysis_init(&state, &info);
  vorbis_block block;
  vorbis_block_init(&state, &block);
  ogg_stream_state stream;
  ogg_stream_init(&stream, 1);

  const auto write = [&](const ogg_page& page) {
    std::fwrite(page.header, 1, page.header_len, out);
    std::fwrite(page.body, 1, page.body_len, out);
  };
  ogg_page page;
  ogg_packet headers[3];
  vorbis_analysis_headerout(&state, &comment, &headers[0], &headers[1], &headers[2]);
  // The flush below ends the page after the three headers, since Vorbis wants audio to start on a
  // fresh one.
  for (ogg_packet& header : headers) ogg_stream_packetin(&stream, &header);
  while (ogg_stream_flush(&stream, &page)) write(page);

  constexpr std::size_t portion = 4096;
  // With <= a length that is a multiple of 4096 gets one more round: 8192 samples give counts of
  // 4096, 4096 and 0, and the 0 signals the end.
  for (std::size_t at = 0; at <= sound.left.size(); at += portion) {
    const std::size_t count = std::min(portion, sound.left.size() - at);
    if (count > 0) {
      float** const to = vorbis_analysis_buffer(&state, static_cast<int>(count));
      std::copy_n(&sound.left[at], count, to[0]);
      std::copy_n(&sound.right[at], count, to[1]);
      vorbis_analysis_wrote(&state, static_cast<int>(count));
    }
    if (count < portion) vorbis_analysis_wrote(&state, 0);  // the end
    while (vorbis_analysis_blockout(&state, &block) == 1) {
      vorbis_analysis(&block, nullptr);
      vorbis_bitrate_addblock(&block);
      ogg_packet packet;
      while (vorbis_bitrate_flushpacket(&state, &packet)) {
        ogg_stream_packetin(&stream, &packet);
        while (ogg_stream_pageout(&stream, &page)) write(page);
      }
    }
  }
  while (ogg_stream_flush(&stream, &page)) write(page);
  std::fclose(out);
  // Cleared in reverse order of their making, as the block leans on the state and the state on the
  // info.
  ogg_stream_clear(&stream);
  vorbis_block_clear(&block);
  vorbis_dsp_clear(&state);
  vorbis_comment_clear(&comment);
  vorbis_info_clear(&info);
}
