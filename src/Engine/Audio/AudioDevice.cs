using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Drossmere.Engine.Audio;

/// <summary>Lets an app be heard. Where there is no sound device it does nothing and says nothing.</summary>
public sealed unsafe class AudioDevice : IDisposable
{
    private readonly App app = App.Current;
    private readonly Mixer mixer = App.Current.Get<Mixer>();
    private readonly Fill? fill;
    private readonly AudioStream stream;

    public AudioDevice()
    {
        HushLibrary();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            return;
        }

        // The delegate is kept in a field, since the device calls it for as long as it plays.
        fill = (buffer, frames) => mixer.Mix(new Span<float>(buffer, (int)frames * 2));
        stream = Raylib.LoadAudioStream(SoundClip.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(fill));
        Raylib.PlayAudioStream(stream);
        mixer.HasOutput = true;
        app.Paused += Hold;
        PrepareEffects();
    }

    /// <summary>A game that stands still, since its window is put away, is silent too.</summary>
    private void Hold(bool isHeld)
    {
        if (isHeld)
        {
            Raylib.PauseAudioStream(stream);
        }
        else
        {
            Raylib.ResumeAudioStream(stream);
        }
    }

    private static void PrepareEffects()
    {
        var resources = App.Current.Resources;
        foreach (var path in resources.PathsOf<SoundClip>().ToArray())
        {
            if (resources.Load<SoundClip>(path) is { IsKept: true } clip)
            {
                clip.Prepare();
            }
        }
    }

    /// <summary>Linux's sound library complains on the console when there is no device, whoever asks.</summary>
    private static void HushLibrary()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var export))
        {
            ((delegate* unmanaged[Cdecl]<void*, int>)export)((delegate* unmanaged[Cdecl]<void>)&SayNothing);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void SayNothing()
    {
        // What it has to say helps nobody.
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Fill(void* buffer, uint frames);

    public void Dispose()
    {
        mixer.HasOutput = false;
        if (fill != null)
        {
            app.Paused -= Hold;
            Raylib.StopAudioStream(stream);
            Raylib.UnloadAudioStream(stream);
        }

        Raylib.CloseAudioDevice();
    }
}
