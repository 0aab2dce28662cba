namespace Quillmoor;

public sealed class GorvathCollaboButton : CollaborationButton
{
    private const string Template = "UI2/EventDungeonButtons/Gorvath/Gorvath";

    public static GorvathCollaboButton Create() => Create<GorvathCollaboButton>(Template);

    protected override void InitButton() => Show(ConstString.BattleMenuName_Gorvath, "ui_btn_main_34");

    [Layout(Template)]
    private static SceneObject Layout() => Build(new GorvathCollaboButton());
}
