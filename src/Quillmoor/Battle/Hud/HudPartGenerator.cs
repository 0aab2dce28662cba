namespace Quillmoor;

/// <summary>Makes a part of the HUD from its template, once. A run may begin while the HUD has never been shown, so it can be asked to.</summary>
public abstract class HudPartGenerator : SceneComponent
{
    private bool isDone;

    public static void GenerateAll(SceneObject below)
    {
        foreach (HudPartGenerator generator in below.FindAll<HudPartGenerator>(inactive: true)) generator.GenerateOnce();
    }

    protected abstract void Generate();

    protected T Make<T>(string template) where T : SceneComponent
    {
        T part = CommonProcedure.CreateInstanceUnder<T>(Owner, template)!;
        GenerateAll(part.Owner);
        return part;
    }

    protected override void Created() => GenerateOnce();

    private void GenerateOnce()
    {
        if (isDone) return;
        isDone = true;
        Generate();
    }
}
