/*
 * Checks that missing sound files on a content server do not hold up the game. Begin loads the
 * manifest first and then creates the SoundManager, which starts at once to load its list of
 * voices.
 */
using Dravik;

namespace Yarv.Tests;

/// <summary>Sounds of a server that lacks some.</summary>
public sealed class MissingSoundTests(ContentServers servers) : ContentTest(servers)
{
    [Fact]
    public void Characters_speak_also_when_there_is_no_list_of_voices()
    {
        var sound = Begin();
        Assert.True(sound.IsLoadingVoiceDataList());
        Wait(Engine.Wait.Until(() => !sound.IsLoadingVoiceDataList()));
        // Without a list, a character counts as one who can speak.
        Assert.True(sound.IsPlayableCharacter(12));
    }

    [Fact]
    public void Nobody_returns_to_the_title_for_a_voice()
    {
        var line = Begin().Load(SoundType.Voice, "TPS_00000005");
        line.Play();
        Wait(Engine.Wait.Until(() => !line.IsLoading()));
        // The load has already ended; a few frames more would let a late reaction reach the
        // player.
        Frames(5);
        Assert.Empty(Player.Seen);
    }

    SoundManager Begin()
    {
        Wait(AssetManager.LoadAsyncAssetBundleManifest(Servers.AssetVersion));
        return SoundManager.CreateObject();
    }
}
