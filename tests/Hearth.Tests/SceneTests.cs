/*
 * Checks the life of scene objects: when callbacks come, when things are destroyed, what a clone
 * copies, how positions pass through parents and how the tree is searched. Speakers write their
 * callbacks into the shared Heard list, so order can be compared word by word. Many of the tests
 * run no frame at all, because creation, activation, parenting and DestroyNow act at once. Where
 * frames are stepped, it is to reach starts, timers or delayed removal.
 */
namespace Hearth.Tests;

public sealed class SceneTests : EngineTest
{
    /// <summary>
    /// Adds a child and a panel while it is being created. A clone that copied these and then ran
    /// Created as well would end up with two of each.
    /// </summary>
    private sealed class Maker : SceneComponent
    {
        protected override void Created()
        {
            _ = new SceneObject("Made", Owner);
            Owner.Add<Panel>();
        }
    }

    private Speaker Speaker(string name, Action? onCreated = null) => new() { Name = name, Heard = Heard, OnCreated = onCreated };

    [Fact]
    public void TemplateIsWholeBeforeItWakesParentsFirst()
    {
        // The tree's own callback looks for the leaf, so the test fails if callbacks run before
        // the whole tree stands. The branch lists its leaf before its speaker, yet the parent must
        // be told first.
        Templates.Register("Test/Tree", () => new SceneObject("Tree")
        {
            new SceneObject("Branch") { new SceneObject("Leaf") { Speaker("leaf") }, Speaker("branch") },
            new SceneObject("Nest") { Speaker("nest") },
            Speaker("tree", () => Assert.NotNull(Scene.Roots[0].FindObject("Leaf"))),
        });
        SceneObject made = Templates.Create("Test/Tree")!;
        Assert.Equal("Tree(Clone)", made.Name);
        Assert.Equal(["tree created", "tree activated", "branch created", "branch activated",
            "leaf created", "leaf activated", "nest created", "nest activated"], Heard);
        Heard.Clear();
        Frames(1);
        Assert.Equal("tree started", Heard[0]);
        // Passes go across the whole scene: the tree's fixed step precedes its frame call, and the
        // last object's frame call precedes the first one's late call.
        Assert.True(Heard.IndexOf("tree fixed") < Heard.IndexOf("tree frame") && Heard.IndexOf("nest frame") < Heard.IndexOf("tree late"));
        Assert.Null(Templates.Create("Test/None"));
        // Asked for twice but logged once.
        Assert.Null(Templates.Create("Test/None"));
        Assert.Single(Logged);
    }

    [Fact]
    public void InactiveObjectsWakeAtTheirFirstActivationAndKeepTheirFields()
    {
        SceneObject home = new("Home") { Active = false };
        Speaker part = Speaker("part");
        home.Add(part);
        Frames(2);
        Assert.Empty(Heard);
        // Set while the object sleeps; the name in the notes shows that waking leaves it alone.
        part.Name = "kept";
        home.Active = true;
        Assert.Equal(["kept created", "kept activated"], Heard);
        home.Active = false;
        Frames(1);
        // Still the last note after a frame, so an inactive part gets neither a start nor steps.
        Assert.Equal("kept deactivated", Heard[^1]);
    }

    [Fact]
    public void DestroyWaitsForTheEndOfTheFrame()
    {
        SceneObject parent = new("Parent"), child = new("Child", parent) { LocalPosition = new(1, 2, 3) };
        Speaker part = Speaker("child");
        child.Add(part);
        parent.Destroy();
        // Destroy marks the tree; until the frame ends, the child and its part still count as
        // existing.
        Assert.True(child.Exists() && part.Exists());
        Frames(1);
        Assert.False(child.Exists() || part.Exists() || ((SceneObject?)null).Exists());
        Assert.Equal(["child deactivated", "child destroyed"], Heard[^2..]);
        // A destroyed object reads as default and takes further changes without throwing or
        // logging.
        Assert.Equal(default, child.Position);
        child.Position = new(5, 5, 5);
        child.Active = false;
        child.Destroy();
        Frames(1);
        Assert.Empty(Logged);
    }

    [Fact]
    public void WhatIsRemovedOrSwitchedOffDuringAPassGetsNoFurtherCall()
    {
        Speaker first = Speaker("first"), second = Speaker("second"), third = Speaker("third");
        foreach (Speaker part in (Speaker[])[first, second, third]) new SceneObject(part.Name).Add(part);
        first.OnFrame = () =>
        {
            // Both changes come in the middle of the frame pass, before the others have had their
            // turn, and must hold although the callback then throws.
            second.Owner.Active = false;
            third.Owner.DestroyNow();
            throw new InvalidOperationException("first failed");
        };
        Frames(1);
        Assert.Contains("first late", Heard);
        Assert.DoesNotContain("second frame", Heard);
        Assert.DoesNotContain("third frame", Heard);
        Assert.Contains("first failed", Assert.Single(Logged));
    }

    [Fact]
    public void CopyTurnsReferencesInsideTheTreeAndLeavesOutWhatCreatedHasMade()
    {
        Speaker outside = Speaker("outside");
        new SceneObject("Outside").Add(outside);
        SceneObject row = Scene.Build(() => new SceneObject("Row") { new SceneObject("Icon") { Speaker("icon") } });
        // Searched before "top" is added, since the row's own part would be found first
        // afterwards.
        Speaker icon = row.Find<Speaker>()!, top = Speaker("top");
        row.Add(top);
        row.Add(new Maker());
        top.Friend = icon;
        icon.Friend = outside;

        SceneObject copy = row.Clone();
        Speaker[] parts = [.. copy.FindAll<Speaker>()];
        Assert.Equal("Row(Clone)", copy.Name);
        // The row's own part comes before its child's, which makes parts[0] "top" and parts[1]
        // "icon" below.
        Assert.Equal(["top", "icon"], parts.Select(part => part.Name));
        // A reference to something inside the tree leads to its copy; one that leads outside stays
        // with the same object.
        Assert.Same(parts[1], parts[0].Friend);
        Assert.Same(outside, parts[1].Friend);
        // The clone has just what its own Maker has made.
        Assert.Single(copy.FindObjects(name => name == "Made"));
        Assert.Single(copy.FindAll<Panel>());
    }

    [Fact]
    public void AClonesClosuresPropertiesAndListsPointIntoTheClone()
    {
        int outsideCount = 0;
        SceneObject row = Scene.Build(() =>
        {
            Label name = new() { Text = "template" };
            Row part = new() { Name = name, Labels = { name } };
            // Captures the label of the row and so must reach the clone's label after cloning. The
            // counter captured below lies outside the row and stays shared.
            part.Tapped = () => name.Text = "tapped";
            part.Counted = () => outsideCount++;
            return new("Row") { name, part };
        });

        SceneObject clone = row.Clone();
        Row copy = clone.Get<Row>()!;
        copy.Tapped!();
        copy.Counted!();

        Assert.Same(clone.Get<Label>(), copy.Name);
        Assert.Same(copy.Name, Assert.Single(copy.Labels));
        // The template keeps its text, the clone's label is changed, and the outer counter has
        // gone up by one.
        Assert.Equal(("template", "tapped", 1), (row.Get<Label>()!.Text, copy.Name!.Text, outsideCount));
    }

    /// <summary>
    /// Holds references in a read-only list, in delegates and in an init-only property, so a clone
    /// has to turn them in each of these forms.
    /// </summary>
    private sealed class Row : SceneComponent
    {
        public readonly List<Label> Labels = [];
        public Action? Tapped, Counted;

        public Label? Name { get; init; }
    }

    [Fact]
    public void WorldPositionReadsBackBitEqualUnderTurnedAndScaledParents()
    {
        SceneObject far = new("Far") { LocalPosition = new(913.37f, -7, 401.1f), LocalAngles = new(12, 200, 3), LocalScale = new(1.2f) };
        SceneObject near = new("Near", far);
        Vector3 place = new(0.1f, 333.33f, -77.7f);
        near.Position = place;
        // Compared without tolerance: going through a turned and scaled parent and back would
        // normally lose the last bits.
        Assert.Equal(place, near.Position);
        // A position that was merely remembered would not follow its parent; this one must move by
        // 1.
        far.LocalPosition += Vector3.UnitX;
        Assert.True((near.Position - place - Vector3.UnitX).Length() < 1e-2f);
    }

    [Theory]
    [InlineData(0, 0, 0, 1)]
    [InlineData(90, 1, 0, 0)]
    [InlineData(180, 0, 0, -1)]
    public void AngleZeroLooksAlongZAndGrowsTowardsX(float yaw, float x, float y, float z)
    {
        SceneObject thing = new("Thing") { LocalAngles = new(0, yaw, 0) };
        Assert.True((thing.Forward - new Vector3(x, y, z)).Length() < 1e-5f);
        Assert.Equal(yaw, thing.LocalAngles.Y, 1e-2f);
    }

    [Fact]
    public void ParentingKeepsWhatIsAskedFor()
    {
        SceneObject old = new("Old") { LocalPosition = new(10, 0, 0), LocalAngles = new(0, 90, 0) };
        SceneObject next = new("New") { LocalPosition = new(0, 5, 0) };
        SceneObject child = new("Child", old) { LocalPosition = new(0, 0, 2), LocalScale = new(2) };
        child.SetParent(next);
        // The old parent, turned by 90 degrees at x 10, puts the child's 2 along z at x 12. By
        // default the place in the world is kept.
        Assert.True((child.Position - new Vector3(12, 0, 0)).Length() < 1e-5f);
        child.SetParent(next, Keep.Rotation);
        // Keeping the rotation alone drops the offset, so the child lands on its parent but still
        // faces 90 degrees.
        Assert.Equal(next.Position, child.Position);
        Assert.Equal(90, child.Angles.Y, 1e-2f);
        child.SetParent(next, Keep.Scale);
        // Now the rotation goes too and just the scale of 2 remains.
        Assert.Equal(0, child.Angles.Y, 1e-2f);
        Assert.Equal(new Vector3(2), child.LocalScale);
    }

    [Fact]
    public void APositionThatWasSetOutlastsATurn()
    {
        SceneObject floor = new("Floor") { LocalPosition = new(913.37f, -7, 401.1f), LocalAngles = new(0, 180, 0) }, guest = new("Guest", floor);
        Vector3 place = new(0.1f, 333.33f, -77.7f);
        guest.Position = place;
        guest.Angles = new(0, 33, 0);
        guest.LocalScale = new(-1);
        // Turning or mirroring the guest about itself must not shift it by even a bit.
        Assert.Equal(place, guest.Position);

        guest.Turn(Vector3.UnitY, 5);
        floor.LocalPosition += Vector3.UnitY;
        // Once the parent moves, the position is worked out anew, hence the tolerance.
        Assert.Equal(place.Y + 1, guest.Position.Y, 1e-3f);
    }

    [Fact]
    public void CreatedFindsItsChildrenAtAFirstActivationToo()
    {
        Maker? found = null;
        SceneObject group = null!;
        // The child's Maker has not been created when the group's callback runs, so the search
        // must find parts that are still waiting for their turn.
        Scene.Build(() => group = new("Group") { Speaker("group", () => found = group.Find<Maker>()), new SceneObject("Child") { new Maker() } },
            new SceneObject("Hidden") { Active = false });
        Assert.Empty(Heard);

        // The hidden parent has held back the callbacks; this sets them off.
        group.Parent!.Active = true;
        Assert.NotNull(found);
    }

    [Fact]
    public void CallbacksMayDestroyWhatIsBeingTold()
    {
        SceneObject home = new("Home");
        Speaker[] parts = [Speaker("a"), Speaker("b"), Speaker("c")];
        foreach (Speaker part in parts) new SceneObject(part.Name, home).Add(part);
        // "a" destroys itself while being deactivated, which is why its two notes stand together
        // at the start.
        parts[0].OnDeactivated = parts[0].Owner.DestroyNow;
        parts[2].OnDestroyed = () =>
        {
            // Destroys a sibling, itself and the parent that is already going. The expected list
            // has each "destroyed" once, so repeated calls must do nothing.
            parts[1].Owner.DestroyNow();
            parts[2].Owner.DestroyNow();
            home.DestroyNow();
        };
        Heard.Clear();

        home.DestroyNow();

        Assert.Equal(["a deactivated", "a destroyed", "b deactivated", "c deactivated", "c destroyed", "b destroyed"], Heard);
        Assert.Empty(Logged);
        Assert.Empty(Scene.Roots);
    }

    [Fact]
    public void DestroyNowDetachesAtOnceAndATimerCountsGameTime()
    {
        SceneObject home = new("Home"), first = new("First", home), second = new("Second", home);
        first.DestroyNow();
        second.Destroy(.1f);
        Assert.Equal([second], home.Children);

        // At half speed .1 s of game time takes .2 s, or 12 frames: the object exists after 11 and
        // has gone after 12.
        GameTime.Scale = .5f;
        Frames(11);
        Assert.True(second.Exists());
        Frames(1);
        Assert.Empty(home.Children);
    }

    [Fact]
    public void SearchGoesDepthFirstFromTheObjectItself()
    {
        SceneObject tree = new("Line_0")
        {
            new Label(),
            new SceneObject("Branch") { new SceneObject("Line_1") { new Panel() } },
            new SceneObject("Off") { new SceneObject("Line_2") { new Sprite() } },
            new SceneObject("Line_3") { new Sprite() },
        };
        tree.Child("Off")!.Active = false;

        // The digits are the ends of the names in the order found. The object itself comes first,
        // and 2 is missing because its parent is switched off.
        Assert.Equal("013", Digits(tree.FindAll<IFades>().Select(part => ((SceneComponent)part).Owner)));
        Assert.Equal("023", Digits(tree.FindAll<Widget>(inactive: true).Select(part => part.Owner)));
        // The inactive sprite stands earlier in the tree, so including it changes the first find
        // from 3 to 2.
        Assert.Equal("32", Digits([tree.Find<Sprite>()!.Owner, tree.Find<Sprite>(inactive: true)!.Owner]));
        Assert.Equal("013", Digits(tree.FindObjects(name => name.StartsWith("Line_"), inactive: false)));
        // Child looks at direct children, and Line_1 lies one level deeper.
        Assert.Null(tree.Child("Line_1"));

        static string Digits(IEnumerable<SceneObject> things) => string.Concat(things.Select(thing => thing.Name[^1]));
    }

    [Fact]
    public void SmallAndZeroVectorsAreHarmless()
    {
        // Puts the limit of sameness between 9e-6 and 2e-5.
        Assert.True(Maths.Same(default, new Vector3(9e-6f, 0, 0)) && !Maths.Same(default, new Vector3(2e-5f, 0, 0)));
        // Dividing by a length of zero would give NaN, which would spread through later
        // arithmetic; a zero vector has to come back as zero.
        Assert.Equal(default, Maths.Unit(default));
        Assert.Equal(0, Maths.AngleBetween(default, Vector3.UnitX));
        Assert.Equal(Quaternion.Identity, Maths.Look(default, Vector3.UnitY));
    }
}
