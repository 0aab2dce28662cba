namespace Quillmoor;

/// <summary>Plays one piece of music, everywhere alike and without an end.</summary>
public sealed class BGMSource : SoundSource
{
    public const string Template = ClientConstants.SoundPrefabDirectoryName + "BGMSource";

    private float level, room = 1;

    /// <summary>How loud it is meant to be now.</summary>
    public float Level
    {
        get => level;
        set => SetVolume((level = value) * room);
    }

    /// <summary>The part of that which other sounds leave to it.</summary>
    public float Room
    {
        get => room;
        set => SetVolume(level * (room = value));
    }

    protected override SettingDataLocalStorage.SettingTypes Setting => SettingDataLocalStorage.SettingTypes.BGM;

    public void Init()
    {
        Demute();
        Level = .2f;
        SetLoop(true);
    }

    [Layout(Template)]
    private static SceneObject Layout() => new("BGMSource") { new AudioSource(), new BGMSource() };
}
