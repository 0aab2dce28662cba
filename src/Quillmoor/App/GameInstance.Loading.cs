namespace Quillmoor;

public sealed partial class GameInstance
{
    public int SpecLoadedCountMax => LoadingSteps.Length;

    /// <summary>Steps of the table loading that are done.</summary>
    public int SpecLoadedCount { get; private set; }

    /// <summary>Loads the game data, a few tables a frame, while the loading screen shows.</summary>
    public FrameTask InitializeSpecManagersAfterPatchLoad(bool noWait) => Run(LoadSpecsCoroutine(noWait));

    /// <summary>What the title, the intro and the loading screen need before anything is downloaded.</summary>
    private void InitializeSpecManagersBeforePatchLoad()
    {
        BGMSpecManager = new();
        SoundSourceSettingSpecManager = new();
        ConstStringDataSpecManager = ConstStringDataSpecManager.Create(GameTables.BuiltIn, Language);
        IntroSceneSpecManager = new(GameTables.Load<IntroSceneSpec>(SharedConstants.SpecName_IntroSceneSpec, builtIn: true));
        IntroLangSpec = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_Intro, builtIn: true);
        PlayTipLang = GameTables.LoadTexts(ClientConstants.SpecName_LangSpec_Tip, builtIn: true);
    }

    private IEnumerator<Wait> LoadSpecsCoroutine(bool noWait)
    {
        SpecLoadedCount = 0;
        foreach (Action step in LoadingSteps)
        {
            if (!noWait && SpecLoadedCount > 0) yield return Wait.Frame;
            step();
            SpecLoadedCount++;
        }
    }

    /// <summary>The patched texts, or the built-in ones when those can't be read.</summary>
    private void ReloadInterfaceStrings()
    {
        try
        {
            ConstStringDataSpecManager = ConstStringDataSpecManager.Create(GameTables.Source, Language);
        }
        catch (Exception error)
        {
            LoggerQM.Error("The patched interface texts can't be read: " + error.Message);
            ConstStringDataSpecManager = ConstStringDataSpecManager.Create(GameTables.BuiltIn, Language);
        }
    }
}
