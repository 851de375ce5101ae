-- The band behind data/sounds/music: instruments, and a way to write a piece down in sections.
--
--     tempo(78, 0.1)                        -- beats a minute, and how much every second eighth swings
--     section {
--       chords = "Cmaj9 Am9 Dm9 G13",       -- a bar of four beats each
--       keys = "x..x..2.",                  -- eighths: x strikes the chord, a digit one of its notes from below
--       bass = "r.....5.",                  -- eighths: root, fifth or octave, held until the next
--       lead = "E5/2 G5/2 D5/4 -/8 ...",    -- notes and rests with their eighths
--       kick = "x.......x.......", rim = ..., shaker = ...   -- sixteenths: x, or o for a soft one
--     }
--
-- `pad`, `keysBy`, `leadBy` and the volumes in `mix` can be left out. Sections follow each other.

local piano = { depth = 1.1, dull = 0.5, attack = 0.004, fade = 3.2, release = 0.35, shake = 3, spread = 5, room = 0.14 }
local pad = { wave = "saw", dark = 750, attack = 0.9, release = 1.6, spread = 11, shake = 5, speed = 0.6, room = 0.3 }
local bass = { wave = "triangle", dark = 420, attack = 0.008, fade = 3.5, release = 0.12 }
vibes = { ratio = 4, depth = 0.7, dull = 0.25, attack = 0.002, fade = 2.6, release = 0.5, shake = 6, speed = 4.5, room = 0.3 }
flute = { wave = "triangle", dark = 1500, attack = 0.07, release = 0.16, shake = 9, speed = 5, spread = 4, room = 0.3 }
guitar = { volume = 2, wave = "saw", dark = 2600, darkEnd = 500, attack = 0.002, fade = 1.3, release = 0.2, spread = 3, room = 0.18 }

local drums = {
  kick = { pitch = 105, slide = 48, length = 0.09, fade = 0.3, volume = 0.5 },
  rim = { wave = "noise", dark = 2300, ring = 0.6, thin = 700, length = 0.01, fade = 0.09, volume = 0.5, room = 0.25, pan = 0.2 },
  shaker = { wave = "noise", thin = 5500, dark = 11000, attack = 0.012, length = 0.02, release = 0.05, volume = 0.2, pan = -0.35 },
}

-- Half tones above the root. The bass has the root itself, which keeps the other hands light.
local kinds = {
  maj7 = { 0, 4, 7, 11 }, maj9 = { 4, 7, 11, 14 }, m7 = { 0, 3, 7, 10 }, m9 = { 3, 7, 10, 14 }, m6 = { 3, 7, 9, 14 },
  ["6"] = { 4, 7, 9, 14 }, ["13"] = { 4, 10, 14, 21 }, ["9sus"] = { 5, 7, 10, 14 },
}
local steps = { C = 0, D = 2, E = 4, F = 5, G = 7, A = 9, B = 11 }

local beat, swing, now = 0.75, 0, 0

function tempo(beats, swinging)
  beat, swing = 60 / beats, swinging or 0
end

local function hertz(key)
  return 440 * 2 ^ ((key - 69) / 12)
end

local function keyOf(letter, sign)
  return steps[letter] + (sign == "#" and 1 or sign == "b" and -1 or 0)
end

-- Nobody plays like a clock. The same numbers come again at every rendering.
local chance = 1
local function loose(width)
  chance = chance * 16807 % 2147483647
  return (chance / 2147483647 - 0.5) * width
end

local function eighths(count)
  return now + (count * 0.5 + (count % 2 == 1 and swing * 0.5 or 0)) * beat
end

local function play(instrument, key, at, length, volume)
  tone { instrument, pitch = hertz(key), at = math.max(0, at + loose(0.012)), length = length,
    volume = volume * (instrument.volume or 1) * (1 + loose(0.25)) }
end

-- The root for the bass, and the notes close to the middle of the keyboard, from below.
local function chordOf(name)
  local letter, sign, kind = name:match("^(%u)([#b]?)(.+)$")
  local root = keyOf(letter, sign)
  local notes = {}
  for i, step in ipairs(kinds[kind] or error("no such chord: " .. name)) do
    notes[i] = 57 + (root + step - 57) % 12
  end
  table.sort(notes)
  return 33 + (root - 33) % 12, notes
end

local function playKeys(pattern, notes, start, instrument, volume)
  for i = 1, #pattern do
    local sign = pattern:sub(i, i)
    local at = eighths(start + i - 1)
    if sign == "x" then
      for n, key in ipairs(notes) do play(instrument, key, at + n * 0.008, beat * 1.2, volume * 0.6) end
    elseif sign ~= "." then
      local n = tonumber(sign) - 1
      play(instrument, notes[n % #notes + 1] + n // #notes * 12, at, beat, volume)
    end
  end
end

local function playBass(pattern, root, start, volume)
  local above = { r = 0, ["5"] = 7, ["8"] = 12 }
  for at, sign, rest in pattern:gmatch("()([r58])(%.*)") do
    play(bass, root + above[sign], eighths(start + at - 1), (#rest + 0.8) * beat / 2, volume)
  end
end

local function playLead(melody, instrument, volume)
  local at = 0
  for letter, sign, octave, count in melody:gmatch("([%u-])([#b]?)(%d?)/(%d+)") do
    count = tonumber(count)
    if letter ~= "-" then
      local key = keyOf(letter, sign) + 12 * (tonumber(octave) + 1)
      play(instrument, key, eighths(at), count * beat / 2 * 0.9, volume)
    end
    at = at + count
  end
end

function section(part)
  local mix = part.mix or {}
  local bar = 0
  for name in part.chords:gmatch("%S+") do
    local root, notes = chordOf(name)
    if part.pad ~= false then
      for _, key in ipairs(notes) do play(pad, key, eighths(bar * 8), beat * 4, mix.pad or 0.085) end
    end
    if part.keys then playKeys(part.keys, notes, bar * 8, part.keysBy or piano, mix.keys or 0.27) end
    if part.bass then playBass(part.bass, root, bar * 8, mix.bass or 0.42) end
    for drum, sound in pairs(drums) do
      local pattern = part[drum] or ""
      for i = 1, #pattern do
        local sign = pattern:sub(i, i)
        if sign ~= "." then
          tone { sound, at = math.max(0, eighths(bar * 8 + (i - 1) // 2) + (i - 1) % 2 * beat / 4 + loose(0.008)),
            volume = sound.volume * (sign == "o" and 0.5 or 1) * (1 + loose(0.3)) * (mix.drums or 1) }
        end
      end
    end
    bar = bar + 1
  end
  if part.lead then playLead(part.lead, part.leadBy or vibes, mix.lead or 0.26) end
  now = now + bar * 4 * beat
end

-- The last chord, left to ring.
function ending(name)
  local root, notes = chordOf(name)
  play(bass, root, now, beat * 4, 0.4)
  for n, key in ipairs(notes) do
    play(pad, key, now, beat * 4, 0.1)
    play(piano, key, now + n * 0.07, beat * 4, 0.16)
  end
  play(vibes, notes[#notes] + 12, now + beat, beat * 2, 0.16)
end
