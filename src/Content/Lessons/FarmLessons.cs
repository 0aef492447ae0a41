using Drossmere.Content.Characters;
using Drossmere.Content.Defence;
using Drossmere.Content.Levels;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Tables;
using Drossmere.Content.Tables.Houses;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.Tutorial;
using Drossmere.Game.Client.World.Building;
using Drossmere.Game.Client.World.Zombies;
using Drossmere.Rules.Core;
using Drossmere.Rules.Data;

namespace Drossmere.Content.Lessons;

/// <summary>What the first lessons point at in the first house, and when each of them begins.</summary>
internal static class FarmLessons
{
    /// <summary>The mission that is done when the garden stands.</summary>
    private const int GardenMission = 1;

    public static void Build(Plot plot, float reach, Func<Room, FloorEntity> floorOf)
    {
        var (hens, garden) = (floorOf(CloverFarm.FarmHens), floorOf(CloverFarm.FarmGarden));
        hens.Teaches(GuideStepType.ClickFloor);
        hens.Teaches(GuideStepType.Collect, new TutorialCollect { floorEntity = hens });
        garden.Teaches(GuideStepType.ClickBaseFloor);
        new SceneObject("Lessons").Has(
            new IntroTutorialRegister { guideStepType = GuideStepType.FirstEnterIntro, stage = ConditionTutorialStage.FirstEnterLevel },
            new IntroTutorialRegister { guideStepType = GuideStepType.ClickLead, stage = ConditionTutorialStage.CharacterEnter, after = ConditionTutorialStage.FirstEnterLevel },
            new IntroTutorialRegister { guideStepType = GuideStepType.IntroCollect, stage = ConditionTutorialStage.Collect, after = ConditionTutorialStage.CharacterEnter },
            new IntroTutorialRegister { guideStepType = GuideStepType.IntroBuild, stage = ConditionTutorialStage.BaseFloor, after = ConditionTutorialStage.Collect },
            new TutorialCreateZombie
            {
                stage = ConditionTutorialStage.BagZombie,
                step = GuideStepType.IntroBagZombie,
                unlockMission = GardenMission,
                startPos = plot.Gate + new Vector3(-(0.105f * reach) - 2, 0, 0.9f),
                zombieTemplate = Sackman(plot.Gate + new Vector3(-0.75f, 0, 0.75f)),
            });
    }

    private static Template Sackman(Vector3 place) => new("Sackman", () =>
    {
        var zombie = App.Current.Resources.Load<Template>("Figure/BagZombie")!.Make();
        var sack = new SceneObject("Sack", zombie) { Tag = Tag.HandlePointer };
        sack.Has(new BoxCollider { Size = new Vector3(0.8f, 1.4f, 0.7f), Offset = new Vector3(0, 0.7f, 0) }, new OnClickMethod()).Teaches(GuideStepType.ClickZombie, new Vector2(1.5f, 1.5f), 0.45f);
        var hint = Emojis.Gold.Make(sack);
        hint.LocalPosition = new Vector3(0, 0.85f, 0);
        return zombie.Has(
            new Walker { Speed = 0.7f },
            new TutorialBagZombieController { place = place, specialEffect = Clouds.Feathers, goneEffect = Clouds.Gone });
    });
}
