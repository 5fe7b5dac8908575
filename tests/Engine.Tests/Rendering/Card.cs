using System;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

/// <summary>A real graphics card, or a program that plays one, without a window on any screen.</summary>
static unsafe class Card
{
    static SDL_Window* window;
    static SDL_GLContextState* context;
    static GlDevice? device;

    /// <summary>Draws with it from now on, on this thread. Skips the test where there is none.</summary>
    public static void Use()
    {
        if (context == null)
            Open();
        Assert.SkipWhen(context == null, "There is no OpenGL 3.3 here.");
        SDL_GL_MakeCurrent(window, context);
        GraphicsDevice.Current = device ??= new GlDevice(GL.GetApi(name => SDL_GL_GetProcAddress(name)));
    }

    public static void Leave()
    {
        GraphicsDevice.Current = new RecordingDevice();
        if (context != null)
            SDL_GL_MakeCurrent(window, null);
    }

    static void Open()
    {
        if (OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            return;
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        window = SDL_CreateWindow("Tests", Screen.Width, Screen.Height, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window != null)
            context = SDL_GL_CreateContext(window);
    }
}
