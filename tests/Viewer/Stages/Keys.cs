/*
 * Turns the keyboard's state into one set of flags, so that stages can test keys without knowing
 * SDL. Held asks SDL at each read and stores nothing.
 */
using System;
using SDL;

namespace Viewer;

/// <summary>What a trial stage is played with.</summary>
[Flags]
enum Keys
{
    None = 0,
    Left = 1,
    Right = 2,
    Up = 4,
    Down = 8,
    Strike = 16,
}

static unsafe class Keyboard
{
    static readonly (SDL_Scancode Code, Keys Key)[] All =
    [
        (SDL_Scancode.SDL_SCANCODE_LEFT, Keys.Left), (SDL_Scancode.SDL_SCANCODE_RIGHT, Keys.Right), (SDL_Scancode.SDL_SCANCODE_UP, Keys.Up),
        (SDL_Scancode.SDL_SCANCODE_DOWN, Keys.Down), (SDL_Scancode.SDL_SCANCODE_SPACE, Keys.Strike),
    ];

    public static Keys Held
    {
        get
        {
            // Null says that the array's length is not wanted. The array belongs to SDL and must
            // not be freed.
            var state = SDL3.SDL_GetKeyboardState(null);
            var held = Keys.None;
            foreach (var (code, key) in All)
                if (state[(int)code])
                    held |= key;
            return held;
        }
    }
}
