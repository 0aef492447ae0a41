/*
 * Turns bare figures into characters that can move, work, fight and carry. Make gives a figure the
 * parts that all of them share, and the callers add what sets each kind apart: a doctor's skill, a
 * landing, a cook's skill, or the part of a survivor or patient. AddTo registers residents and
 * pets by name, while Survivors and Patients hand out templates made from the sleepyheads.
 */
using Drossmere.Content.Defence;
using Drossmere.Content.Panels.PanelKit;
using Drossmere.Content.Sounds;
using Drossmere.Core;
using Drossmere.Engine.Navigation;
using Drossmere.Engine.Physics;
using Drossmere.Game.Client.World.Characters;
using Drossmere.Game.Client.World.Rescue;
using Drossmere.Rules.Data.Tables;

namespace Drossmere.Content.Characters;

/// <summary>Everybody who can live in a house, as "Character/" and his name: a figure that can be given work.</summary>
internal static class ResidentKit
{
    private const string Folder = "Character/";

    public static void AddTo(Resources resources)
    {
        foreach (var name in People.All.Select(person => person.Name))
        {
            // The figure is loaded inside the function, so "Figure/" and the name must be
            // registered by the time a character is made, not when AddTo runs. The ! checks
            // nothing at run time.
            resources.Add(Folder + name, () =>
            {
                var person = Make(resources.Load<Template>($"Figure/{name}")!);
                return name == People.Bram.Name ? person.Has(new Doctor { treatDuration = 3 }) : person;
            });
        }

        foreach (var pet in Animals.Pets)
        {
            // Passes through MakePet, which adds the landing; Crumpet alone also gets the cooking
            // skill.
            resources.Add(Folder + pet.Name, () => MakePet(resources.Load<Template>($"Figure/{pet.Name}")!, isCook: pet == Animals.Crumpet));
        }
    }

    /// <summary>Those who run to the house when the helicopter is called.</summary>
    public static IEnumerable<Template> Survivors(Resources resources) => People.Sleepyheads.Select(person =>
        new Template(person.Name, () => Make(resources.Load<Template>($"Figure/{person.Name}")!).Has(new Survival { speed = 2.8f, delayTime = 0.2f, emoji = Emojis.Surprise }).Sounds("Help", 0.3f, delay: 0.5f)));

    /// <summary>Those who come ashore and want a doctor.</summary>
    public static IEnumerable<Template> Patients(Resources resources) => People.Sleepyheads.Select(person =>
        new Template(person.Name, () => Make(resources.Load<Template>($"Figure/{person.Name}")!).Has(new Survival { treatmentPrefab = Clouds.Steam, treatmentCompletePrefab = Clouds.Glitter })));

    /// <summary>
    /// Serves people and pets alike. That works because all figures share the joints of Limbs, so
    /// Limbs.Body can hold a load on four legs too.
    /// </summary>
    private static SceneObject Make(Template figure)
    {
        var somebody = figure.Make();
        somebody.Tag = Tag.Player;
        // The tools are looked up by name in the finished figure, so they must be part of it
        // before this call. The three loads are made here as well, one for each mission that
        // brings something home. Walker starts switched off.
        return somebody.Has(
            new SphereCollider { Radius = 0.2f, Offset = new Vector3(0, 0.3f, 0), Watches = [Tag.Enemy] },
            new CharacterEntity { rotateSpeed = 9, workTool = somebody.Find("WorkTool"), attackTool = somebody.Find("AttackTool") },
            new Elbowroom(),
            new BranchNPC
            {
                fastMoveSpeed = 2.6f,
                loot = new Dictionary<BranchMission, SceneObject>
                {
                    [BranchMission.GetBagZombie] = Cast.Hold(somebody, "Carried sack", Tools.SackOnBack, Limbs.Body),
                    [BranchMission.GetMushroom] = Cast.Hold(somebody, "Carried mushroom", Tools.MushroomOnBack, Limbs.Body),
                    [BranchMission.GoldMushroom] = Cast.Hold(somebody, "Carried golden mushroom", Tools.GoldMushroomOnBack, Limbs.Body),
                },
            },
            new Walker { Enabled = false });
    }

    /// <summary>Pets arrive from the sky. One of them cooks.</summary>
    private static SceneObject MakePet(Template figure, bool isCook)
    {
        // The parachute hangs on the pet that Make returns, so the pet has to exist first.
        var pet = Make(figure);
        pet.Add(new PetLanding { parachute = PetThings.Parachute(pet) });
        return isCook ? pet.Has(new HamburgerSkill { hamburgerPrefab = PetThings.Hamburger }) : pet;
    }
}
