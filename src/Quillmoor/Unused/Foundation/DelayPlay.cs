/*
 * Gathers the effects on creation, keeps them from playing by themselves, and plays them together
 * once DelayTime has passed after the start.
 */
namespace Quillmoor;

/// <summary>Holds back the effects of its object and of those below it.</summary>
public sealed class DelayPlay : SceneComponent
{
    public float DelayTime;
    private List<Effect> mPtclArr = [];

    protected override void Created()
    {
        mPtclArr = Owner.FindAll<Effect>();
        foreach (Effect effect in mPtclArr)
        {
            effect.PlaysWhenCreated = false;
            // Takes away what may have been emitted already.
            effect.Clear();
        }
    }

    protected override void Started() => Run(PlayLater());

    private IEnumerator<Wait> PlayLater()
    {
        yield return Wait.Seconds(DelayTime);
        foreach (Effect effect in mPtclArr) effect.Play();
    }
}
