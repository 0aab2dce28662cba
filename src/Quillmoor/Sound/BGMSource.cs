namespace Quillmoor;

/// <summary>Plays one piece of music, everywhere alike and without an end.</summary>
public sealed class BGMSource : SoundSource
{
    public const string Template = ClientConstants.SoundPrefabDirectoryName + "BGMSource";

    protected override SettingDataLocalStorage.SettingTypes Setting => SettingDataLocalStorage.SettingTypes.BGM;

    public void Init()
    {
        Demute();
        SetVolume(.2f);
        SetLoop(true);
    }

    [Layout(Template)]
    private static SceneObject Layout() => new("BGMSource") { new AudioSource(), new BGMSource() };
}
