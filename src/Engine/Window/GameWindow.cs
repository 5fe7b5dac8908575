/*
 * Opens an SDL window with an OpenGL 3.3 context and ties it to the engine's static parts: the
 * constructor sets the graphics device, the clipboard and the text input, and Dispose withdraws
 * them. Run repeats Frame until closing is set by Close, by a signal or by the player. A frame
 * first drains the system's events into Input, TextEntry, Screen and World, so that World.Frame
 * already sees them, and then shows the picture. While the game hurries or the window is
 * minimised, pictureDue decides which frames are drawn.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The desktop window: it shows the stage, turns its mouse and keys into touches and text, and drives the frames.</summary>
public sealed unsafe class GameWindow : IDisposable, Clipboard.IClipboard
{
    /// <summary>
    /// The touch number that the mouse goes by. Fingers are numbered from 0 as well, so the system
    /// must not report a touch as a mouse too, or it would press twice.
    /// </summary>
    const int Mouse = 0;

    /// <summary>So many times as long as a picture has taken, the next one waits while the game hurries.</summary>
    const int PauseInHurry = 3;

    /// <summary>Seconds from picture to picture while nobody sees them. Whoever waits for one still gets it.</summary>
    const int PauseWhileMinimised = 1;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly GlDevice device;
    readonly bool hasDepths;
    readonly FrameLimiter limiter = new();
    readonly SleepWatch sleepWatch = new();
    /// <summary>
    /// From the system's finger to the touch number it holds while it is down.
    /// </summary>
    readonly Dictionary<SDL_FingerID, int> fingers = [];
    /// <summary>
    /// Stopwatch time from which the next picture may be drawn; it counts only in frames that are
    /// seldom drawn.
    /// </summary>
    long pictureDue;
    /// <summary>
    /// Volatile because End sets it on another thread while Run reads it in its loop.
    /// </summary>
    volatile bool closing;

    /// <summary>Opens as large as the display allows, or in the given size.</summary>
    public GameWindow(string title, int height = 0)
    {
        // The hints come before SDL_Init, so that they hold from the first event. With this one
        // the unfinished text of an input method comes to TextEntry.Compose, and the system
        // doesn't show it itself.
        SDL_SetHint("SDL_IME_IMPLEMENTED_UI", "composition");
        SDL_SetHint("SDL_TOUCH_MOUSE_EVENTS", "0");
        SDL_SetHint("SDL_PEN_TOUCH_EVENTS", "0");       // a pen is a mouse already
        // Otherwise SDL would follow the close request of the only window with a quit event, and
        // Closing would be asked twice.
        SDL_SetHint("SDL_QUIT_ON_LAST_WINDOW_CLOSE", "0");
        Require(SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO), "No display was found");
        // The attributes must stand before the window is made, because its pixel format is chosen
        // then.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        // Width to height is 9 to 16: a height of 1024 gives a width of 576.
        height = height > 0 ? height : BestHeight();
        window = SDL_CreateWindow(title, height * 9 / 16, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        Require(window != null, "The window could not be opened");
        // Before the context, so that the setting holds already when the graphics library begins
        // to take memory.
        NativeHeap.KeepFreed();
        context = SDL_GL_CreateContext(window);
        Require(context != null, "The game needs OpenGL 3.3");
        // Swapping doesn't wait for the display; the limiter in Run sets the pace. This, HasDepths
        // and the loading of the GL functions need the context, which became current when it was
        // made.
        SDL_GL_SetSwapInterval(0);
        hasDepths = HasDepths();
        device = new GlDevice(GL.GetApi(name => SDL_GL_GetProcAddress(name)));
        GraphicsDevice.Current = device;
        Clipboard.Platform = this;
        TextEntry.Platform = PlaceTextInput;
        // Events tell only of changes, so the first sizes have to be asked for.
        MeasureDisplay();
        Measure();
    }

    /// <summary>Asks whether the window may close when the player wants to; null lets it.</summary>
    public Func<bool>? Closing { get; set; }

    /// <summary>In the points that the system's events and places are given in; <see cref="PixelSize"/> may be larger.</summary>
    Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    /// <summary>
    /// What is really drawn on: at a pixel density of 2, a window of 576 × 1024 points has 1152 ×
    /// 2048 pixels.
    /// </summary>
    Vector2 PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    bool IsMinimised => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;

    string Clipboard.IClipboard.Text
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>Runs frames until the window is closed, or the system ends the program.</summary>
    public void Run()
    {
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        var last = Stopwatch.GetTimestamp();
        while (!closing)
        {
            var now = Stopwatch.GetTimestamp();
            // The clock moves by the real time since the last round, including what the limiter
            // waited.
            Clock.Advance(Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
            var isSeldomDrawn = Clock.Hurries || IsMinimised;
            // In normal running each frame is drawn and the stage needn't outlive it. When
            // pictures are rare it is kept, because frames without a picture may still read it.
            Frame(!isSeldomDrawn || now >= pictureDue, isKept: isSeldomDrawn);
            limiter.Wait();
        }

        // Comes after the last frame but before Run returns, so the window is still there for
        // whoever listens.
        World.Notify(Notice.Quit);
    }

    /// <summary>Takes what has happened, runs one frame and shows it.</summary>
    /// <param name="isDrawn">Otherwise the window shows what it did.</param>
    /// <param name="isKept">The stage can be read until the next picture, also in frames that aren't drawn. Otherwise only within this frame.</param>
    public void Frame(bool isDrawn = true, bool isKept = true)
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            Take(e);
        // The sleep is noticed only after waking, so both notices come together, in the order in
        // which they would have happened.
        if (sleepWatch.HasSlept())
        {
            World.Notify(Notice.Suspended);
            World.Notify(Notice.Resumed);
        }

        // Equal means wrong: the screen saver is on though the screen should stay awake, or off
        // though it needn't. So the system is called only when something has to change.
        if (SDL_ScreenSaverEnabled() == Screen.StaysAwake)
            _ = Screen.StaysAwake ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
        var start = Stopwatch.GetTimestamp();
        // Must be set before World.Frame, which draws. Both conditions are needed: nobody reads
        // the stage after this frame, and the window has the depth and stencil bits.
        device.MayDrawStraight = !isKept && hasDepths;
        World.Frame(isDrawn);
        if (!isDrawn)
            return;

        if (device.Present(PixelSize))
            SDL_GL_SwapWindow(window);
        var end = Stopwatch.GetTimestamp();
        // After a normal picture the next is due at once, so a change to hurrying or minimised
        // begins with a picture. In a hurry, a picture that took 10 ms is followed by a pause of
        // 30 ms; one of 2 ms at 60 frames per second waits a whole frame, about 16.7 ms.
        pictureDue = !isKept ? end
            : IsMinimised ? end + PauseWhileMinimised * Stopwatch.Frequency
            : end + Math.Max((end - start) * PauseInHurry, Stopwatch.Frequency / Clock.FrameRate);
    }

    /// <summary>
    /// Only sets the flag: the running frame is finished first, then Run leaves its loop.
    /// </summary>
    public void Close() => closing = true;

    public void Dispose()
    {
        Clipboard.Platform = null;
        TextEntry.Platform = null;
        // Whatever still draws afterwards must not reach the context that is destroyed next.
        GraphicsDevice.Current = new RecordingDevice();
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);        // sound may play on
    }

    /// <summary>A multiple of 16, so that the stage fills the window.</summary>
    static int BestHeight()
    {
        SDL_Rect area;
        var display = SDL_GetPrimaryDisplay();
        if (!SDL_GetDisplayUsableBounds(display, &area))
            return 1024;
        // Some systems count in pixels however small these are, and then say by how much everything is to be enlarged.
        var scale = MathF.Max(SDL_GetDisplayContentScale(display), 1);
        // The cast comes before the division, so whole numbers round down to a multiple of 16: a
        // usable height of 1040 at scale 1 leaves 980 and gives 976. As the scale is at least 1,
        // the upper bound never falls below the lower.
        return (int)Math.Clamp(area.h - 60 * scale, 512, 1536 * scale) / 16 * 16;
    }

    /// <summary>Whether the window got what the stage needs, for which it was asked.</summary>
    static bool HasDepths()
    {
        int depths, stencil;
        // Asks what the current context really has, which may differ from what was requested. A
        // failed query counts as no.
        return SDL_GL_GetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, &depths) && depths >= 24
            && SDL_GL_GetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, &stencil) && stencil >= 8;
    }

    static void Require(bool done, string what)
    {
        if (!done)
            throw new PlatformNotSupportedException($"{what}: {SDL_GetError()}");
    }

    /// <summary>On a thread of the system's. A second signal ends the program at once.</summary>
    void End(PosixSignalContext signal)
    {
        // Must read closing before it is set. The first signal finds it false and is cancelled, so
        // that Run can end in order; once closing is true, the system's own handling goes ahead.
        signal.Cancel = !closing;
        closing = true;
    }

    void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                // Without a handler the result is null, which counts as yes.
                closing = Closing?.Invoke() ?? true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Measure();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                // What the window showed may be lost, so the next frame draws even if its picture
                // isn't due yet.
                pictureDue = 0;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                MeasureDisplay();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                World.Notify(Notice.Focused);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                // The release of a button or key may go to another window now, and what is held
                // would stay held.
                Input.CancelAll();
                Input.BackHeld = false;
                World.Notify(Notice.Unfocused);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                TextEntry.Commit(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                TextEntry.Compose(e.edit.GetText() ?? "", e.edit.start, e.edit.length);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                TakeKey(e.key);
                break;
            default:
                TakePointer(e);
                break;
        }
    }

    void TakePointer(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Press(Mouse, OnStage(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.Release(Mouse, OnStage(e.button.x, e.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.Move(Mouse, OnStage(e.motion.x, e.motion.y));
                break;
            // With a button down, the drag goes on outside the window and ends with its release;
            // only a mouse without buttons is cancelled here.
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE when SDL_GetMouseState(null, null) == 0:
                Input.Cancel(Mouse);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Scroll(e.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                // The lowest free number: if fingers 0 and 1 are down and 0 is lifted, the next
                // finger becomes 0 again while 1 keeps its own.
                var id = 0;
                while (fingers.ContainsValue(id))
                    id++;
                fingers[e.tfinger.fingerID] = id;
                Input.Press(id, OfFinger(e.tfinger));
                break;
            // A finger whose press wasn't seen here has no number and is passed over, as it is
            // when it is lifted or cancelled.
            case SDL_EventType.SDL_EVENT_FINGER_MOTION when fingers.TryGetValue(e.tfinger.fingerID, out var moved):
                Input.Move(moved, OfFinger(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP when fingers.Remove(e.tfinger.fingerID, out var raised):
                Input.Release(raised, OfFinger(e.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED when fingers.Remove(e.tfinger.fingerID, out var lost):
                Input.Cancel(lost);
                break;
        }
    }

    void TakeKey(in SDL_KeyboardEvent e)
    {
        // The check for repeats covers both keys. It stands before the return below, because Back
        // works without text entry too.
        if (e.key is SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK && !e.repeat)
            Input.BackHeld = e.down;
        // From here on repeats count, so that a held arrow or Backspace goes on. Letters without
        // Ctrl or the system key give no edit key; they arrive as text events.
        if (!e.down || !TextEntry.Active)
            return;
        var command = (e.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        EditKey? key = e.key switch
        {
            SDL_Keycode.SDLK_LEFT => EditKey.Left,
            SDL_Keycode.SDLK_RIGHT => EditKey.Right,
            SDL_Keycode.SDLK_UP => EditKey.Up,
            SDL_Keycode.SDLK_DOWN => EditKey.Down,
            SDL_Keycode.SDLK_HOME => EditKey.Home,
            SDL_Keycode.SDLK_END => EditKey.End,
            SDL_Keycode.SDLK_BACKSPACE => EditKey.Backspace,
            SDL_Keycode.SDLK_DELETE => EditKey.Delete,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => EditKey.Enter,
            SDL_Keycode.SDLK_TAB => EditKey.Tab,
            SDL_Keycode.SDLK_A when command => EditKey.SelectAll,
            SDL_Keycode.SDLK_C when command => EditKey.Copy,
            SDL_Keycode.SDLK_X when command => EditKey.Cut,
            SDL_Keycode.SDLK_V when command => EditKey.Paste,
            _ => null,
        };
        if (key is { } known)
            TextEntry.Press(known, (e.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
    }

    /// <summary>
    /// Fingers are placed from 0 to 1 across the window, so they are first stretched to its points.
    /// </summary>
    Vector2 OfFinger(in SDL_TouchFingerEvent e)
    {
        var size = Size;
        return OnStage(e.x * size.X, e.y * size.Y);
    }

    /// <summary>From window points with y down to stage pixels with y up.</summary>
    Vector2 OnStage(float x, float y)
    {
        var (size, place) = (Size, Screen.PlaceInWindow);
        // Say the window has 576 × 1024 points and twice as many pixels each way, all filled by a
        // stage of 1080 × 1920. Point (288, 256) turns over to y 768, becomes pixel (576, 1536)
        // and lands on the stage at (540, 1440). Nothing is clamped, so places beside the stage
        // lie outside its range.
        var pixel = new Vector2(x, size.Y - y) * PixelSize / size;
        return (pixel - place.Min) * new Vector2(Screen.Width, Screen.Height) / place.Size;
    }

    /// <summary>
    /// Tells the system where the caret is, so that input methods can open beside it; null ends
    /// text input. It goes the way of OnStage backwards.
    /// </summary>
    void PlaceTextInput(Rect? caret)
    {
        if (caret is not { } place)
        {
            SDL_StopTextInput(window);
            return;
        }

        var (size, stage) = (Size, Screen.PlaceInWindow);
        var toPoints = size / PixelSize;
        // Window points per stage pixel. In the example of OnStage it is 1152 / 1080 / 2, about
        // 0.533, and a caret with its top at 1440 comes to y 256 from the top of the window.
        var scale = stage.Size / new Vector2(Screen.Width, Screen.Height) * toPoints;
        var area = new SDL_Rect
        {
            x = (int)(stage.X * toPoints.X + place.X * scale.X),
            y = (int)(size.Y - stage.Y * toPoints.Y - place.Top * scale.Y),
            w = (int)MathF.Max(place.Width * scale.X, 1),
            h = (int)(place.Height * scale.Y),
        };
        // Set before text input starts, so that the place is known when the input method appears.
        SDL_SetTextInputArea(window, &area, 0);
        SDL_StartTextInput(window);
    }

    void Measure()
    {
        var size = PixelSize;
        Screen.SetWindow((int)size.X, (int)size.Y);
    }

    void MeasureDisplay()
    {
        var mode = SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(window));
        // The mode is in points and the screen wants pixels: 1512 × 982 at density 2 makes 3024 ×
        // 1964. If the system knows no mode, the last size stays.
        if (mode != null)
            Screen.SetDisplay((int)(mode->w * mode->pixel_density), (int)(mode->h * mode->pixel_density));
    }
}
