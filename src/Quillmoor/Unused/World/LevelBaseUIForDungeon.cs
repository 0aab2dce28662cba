/*
 * Runs a hunting floor's sign, whose views share one Contents group. Layout builds the views,
 * Initialize gives each its level and type, and ChangeViewTo turns them all off and then one on.
 * The view's own Show and Hide write the labels. Started picks the normal view, and the OnClicked
 * methods pass clicks on to whatever actions are set.
 */
namespace Quillmoor;

/// <summary>The sign of a hunting floor. It shows one of several section views.</summary>
public sealed class LevelBaseUIForDungeon : LevelBaseUI
{
    /// <summary>
    /// The values are indexes into Controllers, so their order has to match the list made in
    /// Layout.
    /// </summary>
    public enum ControllerType
    {
        None,
        NormalSeciton,
        BossSection,
        MAX,
    }

    /// <summary>By <see cref="ControllerType"/>.</summary>
    public List<LvDgnController> Controllers = [];
    public Action? OnClicked_ExitStageEvent, OnClicked_RetryEvent, OnClicked_OpenEquipmentEvent;
    public Action? OnClicked_NextStageEvent, OnClicked_PreviousStageEvent;

    public ControllerType CurrentType { get; private set; } = ControllerType.NormalSeciton;

    public LvDgnController? ActiveController => GetController<LvDgnController>(CurrentType);

    public override void Initialize(LevelData newLevelData)
    {
        base.Initialize(newLevelData);
        // Also leaves each view turned off, as InitializeFor does that last.
        foreach ((int index, LvDgnController view) in Controllers.Index()) view.InitializeFor(newLevelData, (ControllerType)index);
    }

    /// <summary>
    /// The normal view writes this into LevelNameLabel, so its name stays blank.
    /// </summary>
    public override string GetLevelNameForUI() => "";

    public override void SetEnabled(bool isEnabled)
    {
        base.SetEnabled(isEnabled);
        ActiveController?.IsEnabled = isEnabled;
    }

    public LvDgnController? ChangeViewTo(ControllerType type)
    {
        CurrentType = type;
        // All go off before one goes on, because the normal view's Hide empties the sign's name
        // label and would otherwise wipe a text just written.
        foreach (LvDgnController view in Controllers) view.IsEnabled = false;
        ActiveController?.IsEnabled = true;
        return ActiveController;
    }

    /// <summary>
    /// MAX is 3 and is brought down to 2, the boss view. A missing view, or one that isn't a T,
    /// gives null.
    /// </summary>
    public T? GetController<T>(ControllerType type) where T : LvDgnController =>
        Controllers.ElementAtOrDefault(Math.Min((int)type, (int)ControllerType.BossSection)) as T;

    public void OnClicked_ExitStage() => OnClicked_ExitStageEvent?.Invoke();

    public void OnClicked_Retry() => OnClicked_RetryEvent?.Invoke();

    public void OnClicked_OpenEquipment() => OnClicked_OpenEquipmentEvent?.Invoke();

    public void OnClicked_NextStage() => OnClicked_NextStageEvent?.Invoke();

    public void OnClicked_PreviousStage() => OnClicked_PreviousStageEvent?.Invoke();

    public void DefaultOnClicked_ExitStage()
    {
        ChangeViewTo(ControllerType.None);
        HideLevelInformationUI();
        DebugPellix.LogError("[노말던전제거] 스테이지 탈출하라고 함. 일반던전은 사라졌다.");
    }

    protected override void Started()
    {
        base.Started();
        ChangeViewTo(ControllerType.NormalSeciton);
        // Replaces any exit action set before the start; another one has to be set afterwards.
        OnClicked_ExitStageEvent = DefaultOnClicked_ExitStage;
    }

    [Layout("UI2/Level/LevelBaseUiForDgn")]
    private static SceneObject Layout()
    {
        LevelBaseUIForDungeon sign = new();
        LvDgnControllerBossSection boss = new();
        sign.Controllers = [new LvDgnControllerNone(), new LvDgnControllerNormalSection(), boss];
        sign.Contents = Kit.Group("Contents", Name("Name").Into(out sign.LevelNameLabel));
        foreach (LvDgnController view in sign.Controllers)
        {
            view.Sign = sign;
            sign.Contents.Add(Kit.Group(view.GetType().Name, Name("Message").Into(out view.MessageLabel)).With(view));
        }

        // Only after the loop, which gives the boss view its Owner.
        boss.Owner.Add(Name("Boss floor").Into(out boss.LevelNameLabel));
        return new("LevelSign") { sign, sign.Contents };

        static SceneObject Name(string name) => Kit.Title(name, 26, width: 186, outline: 3);
    }
}
